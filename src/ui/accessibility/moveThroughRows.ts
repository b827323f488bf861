export type RowKeyEvent = {
  nativeEvent: { key: string };
  currentTarget: unknown;
  preventDefault: () => void;
};

/** Phones go from row to row by themselves. */
export function moveThroughRows(_event: RowKeyEvent, _list?: unknown) {}

/** The same for choices that stand side by side. */
export function moveThroughChoices(_event: RowKeyEvent) {}
