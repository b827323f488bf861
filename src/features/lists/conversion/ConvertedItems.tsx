/*
 * Shows the outcome of a conversion as a list in sections and gives its rows the means to change
 * it. The three groups of items come from the parent; they become sections here, and the group
 * together with the product data decides which kind of row draws an item. Both kinds get the same
 * bundle of actions, which write to the conversion, open the editor of an amount or lead to the
 * search for alternatives. Changes come back as new groups through the parent.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import type { OrderUnit } from '@/api/schema';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useFavoriteActions } from '@/features/favorites';
import { useDKMTransversalListConversionActions } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import type { ShoppingList, ShoppingListItem } from '../domain/listTypes';
import { useShoppingListsActiveItemActions } from '../state/activeItem';
import { getEditorId } from './convertedItem';
import { TransversalListToDkmListStepsConfirmDkmItem } from './TransversalListToDkmListStepsConfirmDkmItem';
import { TransversalListToDkmListStepsConfirmTransversalItem } from './TransversalListToDkmListStepsConfirmTransversalItem';
import type { useConvertedItems } from './useConvertedItems';

type Conversion = ReturnType<typeof useConvertedItems>;
/**
 * Takes its types from the hook that makes the groups, so a change there shows up here when types
 * are checked.
 */
type Props = Pick<Conversion, 'availableItems' | 'unavailableItems' | 'textItems'> & {
  list: ShoppingList;
};

const TEXTS = 'dkm:TransversalListToDKMList.Steps.Confirm';
/**
 * The order of these keys is the order of the sections on the screen, because TYPES is read from
 * them. Moving a line moves a section.
 */
const SECTIONS = {
  unavailableItems: `${TEXTS}.Sections.UnavailableItems.Label`,
  textItems: `${TEXTS}.Sections.TextItems.Label`,
  availableItems: `${TEXTS}.Sections.AvailableItems.Label`,
} as const;
const TYPES = Object.keys(SECTIONS) as (keyof typeof SECTIONS)[];

/** What the store doesn't have, what could still become a product, and what is there. */
export function ConvertedItems({ list, availableItems, unavailableItems, textItems }: Props) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const actions = useConversionRowActions({ list });
  // Empty groups are dropped, or their headers would stand above nothing. With 2 unavailable, 0
  // text and 5 available items, two sections remain, the unavailable one first.
  const sections = useMemo(() => {
    const items = { availableItems, unavailableItems, textItems };
    return TYPES.map((type) => ({ key: type, type, data: items[type] })).filter(
      ({ data }) => data.length > 0,
    );
  }, [availableItems, textItems, unavailableItems]);

  return (
    <KeyboardAwareSectionList
      sections={sections}
      keyExtractor={({ id }) => id}
      ListHeaderComponent={
        unavailableItems.length > 0 ? (
          <MessageListItem
            iconSource="FunctionalWarningCircle"
            title={t(`${TEXTS}.UnavailableProducts.InfoMessage.Title`)}
            subtitle={t(`${TEXTS}.UnavailableProducts.InfoMessage.Body`)}
          />
        ) : undefined
      }
      renderSectionHeader={({ section: { type } }) => (
        <SectionHeader
          title={t(SECTIONS[type])}
          icon={type === 'unavailableItems' ? 'FunctionalWarningCircle' : undefined}
          iconColor={colors.errorForeground}
        />
      )}
      renderItem={({ item, section: { type } }) =>
        // One that nothing is known about is named all the same: it will be added.
        type === 'availableItems' && item.product?.data ? (
          <TransversalListToDkmListStepsConfirmDkmItem item={item} actions={actions} />
        ) : (
          <TransversalListToDkmListStepsConfirmTransversalItem item={item} actions={actions} />
        )
      }
    />
  );
}

/** What the customer can change here stays on this screen until it is confirmed. */
function useConversionRowActions({ list }: { list: ShoppingList }) {
  const navigation = useNavigation();
  const editor = useShoppingListsActiveItemActions();
  const { updateTransversalConversionItem, deleteTransversalConversionItem } =
    useDKMTransversalListConversionActions();
  // Wrapped because it goes into the memoised bundle below, where a function that changes with
  // each render would renew the bundle.
  const toggleFavorite = useLatestCallback(useFavoriteActions().handleToggleFavoriteProduct);

  // The rows are memoised and get this object as a prop. A new object draws each of them again, so
  // whatever is added here should keep its identity between renders and be named in the
  // dependencies.
  return useMemo(
    () => ({
      // Uses the id from getEditorId rather than the item's own, and the product row asks with the
      // same function whether it is active. The two must stay alike or the sheet won't open.
      edit: (item: ShoppingListItem) => editor.setActiveItemId(getEditorId(item)),
      stopEditing: editor.resetActiveItemId,
      // Sends quantity and unit together, so a caller who changes one has to pass the other along
      // unchanged.
      changeAmount: (
        { id: listItemId }: ShoppingListItem,
        quantity: number,
        orderUnit: OrderUnit,
      ) => updateTransversalConversionItem({ listItemId, quantity, orderUnit }),
      remove: ({ id: listItemId }: ShoppingListItem) =>
        deleteTransversalConversionItem({ listItemId }),
      // The whole list goes along, since the next screen looks through its items for products that
      // are already there.
      findAlternatives: (listItem: ShoppingListItem) =>
        navigation.navigate('DKM_TRANSVERSAL_LIST_TO_DKM_LIST_ALTERNATIVES_SCREEN', {
          listItem,
          list,
        }),
      toggleFavorite({ product }: ShoppingListItem, isFavorite: boolean) {
        // Items that are only words, or whose product isn't known, have nothing to mark and are
        // passed over silently. The call reaches the wrapped function above, not this method, as a
        // method's name isn't in scope in its own body.
        if (product?.data) toggleFavorite({ isFavorite, product: product.data });
      },
    }),
    [
      deleteTransversalConversionItem,
      editor,
      list,
      navigation,
      toggleFavorite,
      updateTransversalConversionItem,
    ],
  );
}

/**
 * Derived from the hook, so the rows see a new action as soon as it is added there.
 */
export type ConversionRowActions = ReturnType<typeof useConversionRowActions>;
