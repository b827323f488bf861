/*
 * Connects a list's scroll state to the general floating button. It subscribes to the `expansion`
 * store itself and selects only `isExpanded`, so other changes in the store don't render it again.
 */
import { useStore } from 'zustand';
import type { IconSource } from '@/theme/icons/iconSource';
import { FloatingActionButton } from './FloatingActionButton';
import type { FabExpansion } from './useFabExpansion';

export type FabProps = {
  fabIcon?: IconSource;
  fabText?: string;
  fabOnPress?: () => void;
  fabVisible?: boolean;
};

type ListActionButtonProps = Omit<FabProps, 'fabVisible'> & {
  expansion: FabExpansion;
  isAlwaysExpanded?: boolean;
  /** Of the list. */
  testID: string;
};

/** The floating button that belongs to a list. */
export function ListActionButton({
  expansion,
  isAlwaysExpanded = false,
  fabIcon,
  fabText,
  fabOnPress,
  testID,
}: ListActionButtonProps) {
  // `isAlwaysExpanded` overrules this value but doesn't end the subscription. The button's test id
  // comes from the list's: "orders" gives "ordersFAB", and an empty one gives "FAB".
  const isExpanded = useStore(expansion, (state) => state.isExpanded);
  return (
    <FloatingActionButton
      expanded={isAlwaysExpanded || isExpanded}
      iconSource={fabIcon}
      text={fabText}
      onPress={fabOnPress}
      testID={`${testID}FAB`}
    />
  );
}
