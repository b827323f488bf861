import type { KeyboardEvent } from 'react';

const STEPS: Record<string, number> = { ArrowDown: 1, ArrowUp: -1 };

/** For a menu: the arrow keys go from row to row, and round at the ends. */
export const moveByArrowKeys = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = STEPS[event.key];
    if (!step) return;
    const rows = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=menuitem]')];
    const position = rows.indexOf(document.activeElement as HTMLElement);
    rows.at((position + step) % rows.length)?.focus();
    event.preventDefault();
  },
};
