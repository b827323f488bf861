import type { RowKeyEvent } from './moveThroughRows';

/** For a menu or a list of choices: the arrow keys go from row to row, and round at the ends. */
export const moveThroughRows = moveWith(
  { ArrowDown: 1, ArrowUp: -1 },
  '[role=menuitem], [role=option]',
);

const CHOICES = [
  { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 },
  '[role=radio]:not([aria-disabled=true])',
] as const;

/** For radio buttons, as a browser's own ones do it: whichever way they are laid out, what is reached is chosen. */
export const moveThroughChoices = moveWith(...CHOICES, (radio) => {
  if (radio.ariaChecked !== 'true') radio.click();
});

/** For those that do something at once: the space bar chooses. */
export const moveBetweenActions = moveWith(...CHOICES);

/** For the tabs of a bar. */
export const moveThroughTabs = moveWith({ ArrowRight: 1, ArrowLeft: -1 }, '[role=tab]');

function moveWith(
  steps: Record<string, number>,
  selector: string,
  reach?: (row: HTMLElement) => void,
) {
  return (event: RowKeyEvent, list: unknown = event.currentTarget) => {
    const step = steps[event.nativeEvent.key];
    if (!step || !(list instanceof HTMLElement)) return;
    const rows = [...list.querySelectorAll<HTMLElement>(selector)];
    const position = rows.indexOf(document.activeElement as HTMLElement);
    // From outside, back leads to the last one.
    const next = position === -1 && step === -1 ? -1 : (position + step) % rows.length;
    const row = rows.at(next);
    event.preventDefault();
    if (!row) return;
    row.focus();
    reach?.(row);
  };
}
