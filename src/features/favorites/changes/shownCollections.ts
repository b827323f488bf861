type Collection = { collectionId?: string | null } | null;
type Answer<Of extends Collection> = {
  favoriteCollections?: { nodes?: readonly Of[] | null } | null;
};

/** The answer with one collection changed, or without it; the same answer when nothing changes. */
export function editCollection<Of extends Collection, Data extends Answer<Of>>(
  data: Data & Answer<Of>,
  collectionId: string,
  edit: (collection: NonNullable<Of>) => NonNullable<Of> | undefined,
): Data {
  const nodes = data.favoriteCollections?.nodes ?? [];
  const edited = nodes.flatMap((node) =>
    node?.collectionId === collectionId ? (edit(node as NonNullable<Of>) ?? []) : [node],
  );
  const isSame =
    edited.length === nodes.length && edited.every((node, index) => node === nodes[index]);
  return isSame
    ? data
    : { ...data, favoriteCollections: { ...data.favoriteCollections, nodes: edited } };
}

/** The key of the lists that show the collection of a change. */
export const ofCollection =
  <Key>(createKey: (variables: object) => Key) =>
  ({ collectionId }: { collectionId: string }) =>
    createKey({ collectionId });
