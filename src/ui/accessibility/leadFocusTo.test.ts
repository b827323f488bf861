/*
 * Lets the focus get lost on a small page under a faked clock and reads where it lands. Both cases
 * first claim that the user has already acted, since no search begins without that.
 */
import { leadFocusTo, leadFocusToNextRow } from './leadFocusTo';

const focused = () => document.activeElement?.textContent;

afterEach(() => jest.useRealTimers());

// "Three" has nothing after it, so the last of the others, "Two", is taken.
test.each([
  ['One', 'Two'],
  ['Two', 'Three'],
  ['Three', 'Two'],
])('whoever removes row "%s" goes on at row "%s"', (removed, next) => {
  jest.useFakeTimers();
  Object.assign(navigator, { userActivation: { hasBeenActive: true } });
  document.body.innerHTML = `
    <div><div tabindex="0" role="menuitem">Elsewhere</div></div>
    <div>${['One', 'Two', 'Three']
      .map((name) => `<div><div tabindex="0" role="menuitem">${name}</div></div>`)
      .join('')}</div>`;
  const row = [...document.querySelectorAll<HTMLElement>('[role=menuitem]')].find(
    ({ textContent }) => textContent === removed,
  )!;
  // The call below takes its row from the active element.
  row.focus();
  leadFocusToNextRow();
  expect(focused()).toBe(removed);
  row.remove();
  jest.advanceTimersByTime(1_000);
  expect(focused()).toBe(next);
});

test('a dialog that closes with its screen leaves the keyboard to the screen below', () => {
  jest.useFakeTimers();
  Object.assign(navigator, { userActivation: { hasBeenActive: true } });
  document.body.innerHTML = '<button>Opens the dialog</button>';
  leadFocusTo(document.querySelector('button'));
  // Null takes over the goal of the search still running: the button.
  leadFocusTo(null);
  jest.advanceTimersByTime(1_000);
  expect(focused()).toBe('Opens the dialog');

  // A key ends the search and clears its goal, so the next null finds no place.
  document.dispatchEvent(new KeyboardEvent('keydown'));
  document.querySelector('button')!.blur();
  leadFocusTo(null);
  jest.advanceTimersByTime(1_000);
  expect(document.activeElement).toBe(document.body);
});
