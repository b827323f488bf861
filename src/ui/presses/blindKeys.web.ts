import { UNTIL_SEEN } from './untilSeen';

/**
 * For the keyboard, what has only just come is where the app leads the focus. Enter or Space that is pressed twice, or
 * held, isn't meant for that.
 */
const KEYS = ['Enter', ' '];

let pressedAt = -Infinity;
let isAnother = true;

export const areKeysResting = () => performance.now() - pressedAt > UNTIL_SEEN;

function hearPress() {
  isAnother = areKeysResting();
  pressedAt = performance.now();
}

/** Leads the focus to a control once the keys rest: at once, as a rule. Returns how to give that up. */
export function whenKeysRest(task: () => void): () => void {
  if (areKeysResting()) {
    task();
    return () => undefined;
  }
  const timer = setInterval(() => {
    if (!areKeysResting()) return;
    clearInterval(timer);
    task();
  }, 50);
  return () => clearInterval(timer);
}

/** For what takes the focus by itself as it comes: it hears of the keys only once they have rested. */
export function ignorePressedKeys(): () => void {
  const ignore = (event: KeyboardEvent) => {
    if (!KEYS.includes(event.key)) return;
    if (isAnother) return stop();
    event.preventDefault();
    event.stopPropagation();
  };
  const stop = () => removeEventListener('keydown', ignore, true);
  addEventListener('keydown', ignore, true);
  return stop;
}

addEventListener('keydown', ({ key }) => KEYS.includes(key) && hearPress(), true);
// A screen reader presses without keys.
addEventListener(
  'click',
  ({ isTrusted, detail }) => isTrusted && detail === 0 && hearPress(),
  true,
);
