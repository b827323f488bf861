/**
 * A slice is one area's part of the app store: its values and the actions that change them.
 * All slices share one flat record, so a name used by two of them is one value.
 */
export type SetState<Slice> = (change: Partial<Slice> | ((state: Slice) => Partial<Slice>)) => void;

/** A slice file imports types, pure helpers and services only: the store imports it, never the other way round. */
export type SliceCreator<Slice> = (set: SetState<Slice>, get: () => Slice) => Slice;
