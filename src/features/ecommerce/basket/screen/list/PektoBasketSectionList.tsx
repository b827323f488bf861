/*
 * Lists the basket's products in sections, below a header that lies over the top of the list. It
 * holds one piece of state, the id of the product whose picker is open: rows change it through
 * their actions and get it back as isActive. The basket actions are made before the row actions,
 * which build on them. Sections, list header and scroll handler come from the caller.
 */
import { memo, type ReactElement, useCallback, useState } from 'react';
import { Platform, type ViewStyle } from 'react-native';
import type { ScrollHandlerProcessed } from 'react-native-reanimated';
import { usePektoBasketActions } from '@/features/ecommerce/toBasket';
import type { YeltoBasicProduct } from '@/features/products';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import type { BasketSection } from '../../domain/groupBasketItems';
import { PektoBasketSectionHeader } from './PektoBasketSectionHeader';
import { PektoBasketSectionListEmpty } from './PektoBasketSectionListEmpty';
import { PektoBasketSectionListItem } from './PektoBasketSectionListItem';
import { useBasketRowActions } from './useBasketRowActions';

type PektoBasketSectionListProps = {
  sections: BasketSection[];
  /** Of what lies over the list's top. */
  headerHeight: number;
  scrollHandler: ScrollHandlerProcessed;
  /**
   * Passed to the rows to hide the unavailable status on their tiles.
   */
  isAmendingOrder: boolean;
  /** Whoever takes out a product is asked whether to cancel the order. */
  isCancelOrder: boolean;
  isHomeDeliverySelected: boolean;
  ListHeaderComponent: ReactElement;
};

const ROOM_FOR_PICKER = 96;

/** The products of the basket, by shop and category. */
export const PektoBasketSectionList = memo(function PektoBasketSectionList({
  sections,
  headerHeight,
  scrollHandler,
  isAmendingOrder,
  isCancelOrder,
  isHomeDeliverySelected,
  ListHeaderComponent,
}: PektoBasketSectionListProps) {
  // One id for the whole list instead of a flag per row, so opening the picker of another product
  // closes the one before. Undefined means that none is open.
  const [activeProductId, setActiveProductId] = useState<string>();
  const closePicker = useCallback(() => setActiveProductId(undefined), []);
  // A failed add closes the picker, so the row doesn't stay in its active state.
  const basketActions = usePektoBasketActions({
    shouldUpdateBasketPrice: true,
    onErrorAddToBasket: closePicker,
  });
  const actions = useBasketRowActions({
    basketActions,
    setActiveProductId,
    isCancelOrder,
    isHomeDeliverySelected,
  });
  // A new activeProductId makes a new renderItem, yet the rows are memoised: those whose isActive
  // stays the same keep their props. A product missing from the section's position map gets
  // position 0.
  const renderItem = useCallback(
    ({ item, section }: { item: YeltoBasicProduct; section: BasketSection }) => (
      <PektoBasketSectionListItem
        product={item}
        position={section.position[item.id] ?? 0}
        isUnavailable={section.type === 'unavailable'}
        hideUnavailableStatus={isAmendingOrder}
        isActive={activeProductId === item.id}
        actions={actions}
      />
    ),
    [actions, activeProductId, isAmendingOrder],
  );
  // The top padding equals the header's height, so the first content starts below it instead of
  // behind it. The throttle of 16 milliseconds lets scroll events through about once per frame at
  // 60 frames a second.
  return (
    <KeyboardAwareSectionList
      sections={sections}
      keyExtractor={getKey}
      renderItem={renderItem}
      renderSectionHeader={renderSectionHeader}
      ListHeaderComponent={ListHeaderComponent}
      ListEmptyComponent={PektoBasketSectionListEmpty}
      extraInsetBottom={ROOM_FOR_PICKER}
      style={clearOf(headerHeight)}
      contentContainerStyle={{ paddingTop: headerHeight }}
      onScroll={scrollHandler}
      scrollEventThrottle={16}
    />
  );
});

/** A browser scrolls to what the keyboard reaches, and would leave it under the header. */
const clearOf = (headerHeight: number) =>
  Platform.OS === 'web' && ({ scrollPaddingTop: headerHeight } as ViewStyle);

/**
 * Keyed by product rather than by index, so a row keeps its own state when one above it is
 * removed.
 */
const getKey = ({ id }: YeltoBasicProduct) => id;

const renderSectionHeader = ({ section }: { section: BasketSection }) => (
  <PektoBasketSectionHeader section={section} />
);
