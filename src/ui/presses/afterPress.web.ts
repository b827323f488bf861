let isPressed = false;

/**
 * A press takes the focus from a field before the button is let go. What changes on the page in between can push the
 * pressed control away, and the press is lost: a task that could do this runs once the control has heard of it.
 */
export function afterPress(task: () => void): void {
  if (!isPressed) return task();
  // The click comes right after this event.
  addEventListener('mouseup', () => setTimeout(task), { capture: true, once: true });
}

addEventListener('mousedown', () => (isPressed = true), true);
addEventListener('mouseup', () => (isPressed = false), true);
