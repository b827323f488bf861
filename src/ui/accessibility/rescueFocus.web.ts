import { isSeen } from './findTitle.web';
import { CONTROLS, isFocusLed, isFocusLost, leadFocusTo } from './leadFocusTo.web';

const KEYS = ['Enter', ' ', 'Delete', 'Backspace'];
const PAUSE = 100;
/** A control may only go away with the server's answer. */
const PATIENCE = 5_000;
/** So long whoever took the control away may lead to a better place. */
const PRECEDENCE = 1_000;

/**
 * A notice that is closed, or a choice that is made, takes its button away. Keyboard and screen reader then go on at the
 * next control instead of the top of the page.
 */
export function rescueFocus(): void {
  document.addEventListener('keydown', ({ key }) => KEYS.includes(key) && watch(), true);
  // A screen reader presses without keys.
  document.addEventListener('click', ({ detail }) => detail === 0 && watch(), true);
}

let watching: ReturnType<typeof setInterval> | undefined;

function watch() {
  clearInterval(watching);
  const pressed = document.activeElement;
  const around = pressed?.closest('main, [role=dialog]');
  if (!pressed || !around) return;
  const controls = [...around.querySelectorAll<HTMLElement>(CONTROLS)];
  const place = controls.indexOf(pressed as HTMLElement);
  const heirs = [...controls.slice(place + 1), ...controls.slice(0, Math.max(0, place)).reverse()];

  const end = Date.now() + PATIENCE;
  let lostFor = 0;
  watching = setInterval(() => {
    const isLost = !pressed.isConnected && isFocusLost() && !isFocusLed();
    lostFor = isLost ? lostFor + PAUSE : 0;
    if (lostFor >= PRECEDENCE) leadFocusTo(heirs.find(isSeen));
    if (lostFor >= PRECEDENCE || Date.now() > end) clearInterval(watching);
  }, PAUSE);
}
