import { UNTIL_SEEN } from './untilSeen';

/**
 * A press is blind when it hits what has only just come under the finger: the second of a double press, or one more
 * because the answer takes long. It would confirm, delete or close something that the customer hasn't seen yet. So
 * whatever comes to the place of the last press takes the next one there only once it has stood for a moment.
 */

/** In milliseconds. An answer that comes later finds no finger that still waits in the same place. */
const LONGEST_WAIT = 3_000;
const LONGEST_FRAME = 50;
/** In pixels, to each side: a finger doesn't hit the same spot twice. */
const REACH = 24;

type Place = {
  x: number;
  y: number;
  /** What is there, and for how long it could be seen. */
  control: Element | undefined;
  seenFor: number;
  pressedAt: number;
  isTouched: boolean;
  /** Texts may be marked with a double press, what only takes presses may not. */
  wasButton: boolean;
};

let place: Place | undefined;
let nextLook = 0;

function hearPress(event: MouseEvent) {
  // What keyboards and scripts press has no place.
  if (!event.isTrusted || event.detail === 0) return;
  if (place && isNear(event, place) && isBlind(place)) {
    event.preventDefault();
    event.stopPropagation();
    // Who goes on pressing hasn't looked yet.
    place.seenFor = 0;
    return;
  }
  forgetPlace();
  const control = findControl(event.clientX, event.clientY);
  place = {
    x: event.clientX,
    y: event.clientY,
    control,
    seenFor: Infinity,
    pressedAt: performance.now(),
    isTouched: (event as PointerEvent).pointerType === 'touch',
    wasButton: control?.matches(PRESSED) ?? false,
  };
  watchPlace(performance.now());
}

/** A browser marks the word under a double press, and all of a new screen's when that has come in between. */
function keepUnmarked(event: MouseEvent) {
  if (event.detail > 1 && place?.wasButton && isNear(event, place)) event.preventDefault();
}

/** Who moves on aims anew. */
const hearMove = (event: PointerEvent) => {
  if (place && !isNear(event, place)) forgetPlace();
};

function watchPlace(lastLook: number) {
  nextLook = requestAnimationFrame(() => {
    if (!place) return;
    const now = performance.now();
    // A busy browser shows one picture for long, and has perhaps not shown this one yet.
    place.seenFor += Math.min(now - lastLook, LONGEST_FRAME);
    if (isBlind(place) && !place.isTouched) showShield(place);
    else shield.remove();
    if (now - place.pressedAt < LONGEST_WAIT) watchPlace(now);
    else forgetPlace();
  });
}

function forgetPlace() {
  cancelAnimationFrame(nextLook);
  shield.remove();
  place = undefined;
}

const isNear = ({ clientX, clientY }: MouseEvent, { x, y }: Place) =>
  Math.max(Math.abs(clientX - x), Math.abs(clientY - y)) < REACH;

/** Looks what is there by now. */
function isBlind(at: Place): boolean {
  const control = findControl(at.x, at.y);
  if (control !== at.control) {
    at.control = control;
    at.seenFor = 0;
  }
  return at.seenFor < UNTIL_SEEN;
}

/** A picture is part of what it stands in. */
const CONTROL = 'a, button, input, label, select, textarea, [role]:not([role=img]), [tabindex]';
const PRESSED = ':is(a, button, [tabindex]):not(input, textarea)';

function findControl(x: number, y: number) {
  const hit = document.elementsFromPoint(x, y).find((element) => element !== shield);
  return hit?.closest(CONTROL) ?? hit;
}

/** Tells tools that press from outside, as our journeys do, to wait: they look first what they would hit. */
const shield = document.createElement('div');
shield.ariaHidden = 'true';
shield.style.cssText = `position: fixed; z-index: 2147483647; width: ${2 * REACH}px; height: ${2 * REACH}px`;
// The focus stays where it is.
shield.addEventListener('mousedown', (event) => event.preventDefault());

function showShield({ x, y }: Place) {
  if (shield.isConnected) return;
  shield.style.left = `${x - REACH}px`;
  shield.style.top = `${y - REACH}px`;
  document.body.append(shield);
}

/** What the last press has asked for comes in a moment: until then its own control counts as one that has just come. */
export function ignoreSecondPress(): void {
  if (place) Object.assign(place, { control: undefined, seenFor: 0 });
}

/** For the whole page, whatever its controls are. */
export function ignoreBlindPresses() {
  addEventListener('click', hearPress, true);
  addEventListener('mousedown', keepUnmarked, true);
  addEventListener('pointermove', hearMove, { capture: true, passive: true });
  addEventListener('wheel', forgetPlace, { capture: true, passive: true });
  // Who has typed has looked.
  addEventListener('input', forgetPlace, true);
}
