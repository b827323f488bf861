/*
 * Repeats one placeholder row in a list that tells screen readers it is busy, which the skeletons
 * inside can't do as they are hidden from them.
 */
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { COLUMN } from '@/theme/column';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export type LoaderListProps = {
  /** How many rows. */
  loaders?: number;
  testID?: string;
};

/**
 * Three loaders give the data 0, 1, 2, and each number as text is its row's key. Zero gives an
 * empty list.
 */
export function LoaderList({
  loaders = 3,
  testID,
  renderItem,
}: LoaderListProps & { renderItem: () => ReactElement }) {
  return (
    <FlatList
      {...accessibilityProps({ accessibilityState: { busy: true } })}
      data={Array.from({ length: loaders }, (_, index) => index)}
      keyExtractor={String}
      renderItem={renderItem}
      contentContainerStyle={COLUMN}
      testID={testID}
    />
  );
}
