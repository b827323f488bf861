const PRESSED = 'a, button, [tabindex]';

/**
 * A browser loses a press when what lies under the pointer is replaced before the button is let go, such as the place
 * of a picture by the picture. The control around it hears of the press all the same.
 */
export function keepLostPresses() {
  let down: { target: Element; control: Element | null } | undefined;

  addEventListener(
    'mousedown',
    ({ target, button }) => {
      const isPress = button === 0 && target instanceof Element;
      down = isPress ? { target, control: target.closest(PRESSED) } : undefined;
    },
    true,
  );
  addEventListener('click', () => (down = undefined), true);
  addEventListener(
    'mouseup',
    ({ target }) => {
      const isLost = down && !down.target.isConnected && down.control?.contains(target as Node);
      if (!isLost) return;
      // The browser's own click would come right after this event.
      setTimeout(() => {
        const control = down?.control;
        down = undefined;
        if (control instanceof HTMLElement) control.click();
      });
    },
    true,
  );
}
