import type { FlashListProps } from '@shopify/flash-list';

type Cell = FlashListProps<unknown>['CellRendererComponent'];

/** Phones read a list by the places of its rows, whatever their order in the tree. */
export const ReadableCell: Cell = undefined;

export const ReadableBlock: Cell = undefined;
