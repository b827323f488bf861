export type RowKeyEvent = {
  nativeEvent: { key: string };
  currentTarget: unknown;
  preventDefault: () => void;
};

/** Phones go from row to row by themselves. */
export function moveThroughRows(_event: RowKeyEvent, _list?: unknown) {}

/** The same for radio buttons. */
export function moveThroughChoices(_event: RowKeyEvent) {}

/** The same for those that do something at once. */
export function moveBetweenActions(_event: RowKeyEvent) {}

/** The same for tabs. */
export function moveThroughTabs(_event: RowKeyEvent) {}
