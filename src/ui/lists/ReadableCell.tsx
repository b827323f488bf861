import type { FlashListProps } from '@shopify/flash-list';

/** Phones read a list by the places of its rows, whatever their order in the tree. */
export const ReadableCell: FlashListProps<unknown>['CellRendererComponent'] = undefined;

export const ReadableBlock = ReadableCell;
