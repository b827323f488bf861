export type Cell = { element: Element; index: number };

/** Sorts the rows of a list in the page. It moves as few as it can, and never the one that has the focus. */
export function sortCells(list: Element, cells: readonly Cell[]) {
  const staying = new Set(longestRisingRun(withoutWrongSide(cells)));
  let next: Element | null = null;
  for (const cell of cells.toSorted((a, b) => b.index - a.index)) {
    if (!staying.has(cell)) list.insertBefore(cell.element, next);
    next = cell.element;
  }
}

/** Drops those that stand on the wrong side of the focus, so that it is they who move. */
function withoutWrongSide(cells: readonly Cell[]) {
  const focused = cells.findIndex(({ element }) => element.contains(document.activeElement));
  const pivot = cells[focused];
  if (!pivot) return cells;
  return cells.filter(
    ({ index }, position) => Math.sign(index - pivot.index) === Math.sign(position - focused),
  );
}

function longestRisingRun(cells: readonly Cell[]): Cell[] {
  const runs: Cell[][] = [];
  for (const cell of cells) {
    const before = longest(runs.filter((run) => (run.at(-1)?.index ?? 0) < cell.index));
    runs.push([...before, cell]);
  }
  return longest(runs);
}

const longest = (runs: Cell[][]) =>
  runs.reduce((best, run) => (run.length > best.length ? run : best), []);
