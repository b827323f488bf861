import type { RowKeyEvent } from './moveThroughRows';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** For a menu or a list of choices: the arrow keys go from row to row, and round at the ends. */
export function moveThroughRows(event: RowKeyEvent, list: unknown = event.currentTarget) {
  const step = STEPS[event.nativeEvent.key];
  if (!step || !(list instanceof HTMLElement)) return;
  const rows = [...list.querySelectorAll<HTMLElement>('[role=menuitem], [role=option]')];
  const position = rows.indexOf(document.activeElement as HTMLElement);
  // From outside, up leads to the last row.
  const next = position === -1 && step === -1 ? -1 : (position + step) % rows.length;
  rows.at(next)?.focus();
  event.preventDefault();
}
