/** For a list's `scrollIndex`: the row that is being edited, if there is one. */
export function findRow<Item>(rows: readonly Item[], isEdited: (row: Item) => boolean) {
  const index = rows.findIndex(isEdited);
  return index === -1 ? undefined : index;
}
