/*
 * Shows a converted list in two sections and passes changes up instead of keeping them. A new
 * amount goes to `onUpdate`, leaving an entry out is an update to quantity 0, and looking for an
 * alternative opens another screen. Only which tile is active is kept here. A refusal over the
 * order limit comes in as `orderLimitInfo`: it gives the message on top, marks the tiles of the
 * articles it names and is handed to `useScrollToRefusal`, whose ref sits on the list.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import type { PektoShopName } from '@/api/schema/enums';
import { PektoBasketOrderLimitExceededMessage } from '@/features/ecommerce/basket';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareSectionList } from '@/ui/keyboard/KeyboardAwareSectionList';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { EmptyState } from '@/ui/states/EmptyState';
import { chooseAmount } from '../actions/chooseAmount';
import { isOverOrderLimit, type OrderLimitInfo } from '../conversion/useConversionRefusals';
import { ConvertedProductTile } from '../steps/ConvertedProductTile';
import { useScrollToRefusal } from '../steps/useScrollToRefusal';
import type { Amount, ConvertedList, ConvertedPektoListItem } from './convertedList';
import { ShoppingListToBasketUnavailableItem } from './ShoppingListToBasketUnavailableItem';

type Props = ConvertedList & {
  /** Of a brand's list. */
  shopName: PektoShopName | undefined;
  /**
   * `itemId` is the id of the list item, not of the product, so two entries that became the same
   * product can still be told apart.
   */
  onUpdate: (itemId: string, amount: Amount) => void;
  orderLimitInfo: OrderLimitInfo | undefined;
  isPerformingConversion: boolean;
};

const SECTION_TITLES = {
  unavailable: 'pekto:DkmListToBasket.Steps.Summary.Sections.Unavailable',
  available: 'pekto:DkmListToBasket.Steps.Summary.Sections.Available',
} as const;

/**
 * This order is the order on the screen. Each name is also that of the prop with its entries,
 * which is how `sections` finds them.
 */
const SECTIONS = ['unavailable', 'available'] as const;

type ListSection = {
  key: string;
  type: (typeof SECTIONS)[number];
  data: readonly ConvertedPektoListItem[];
};

/** What of a shopping list can be ordered, after what can't. */
export function ShoppingListToBasketSectionList({
  available,
  unavailable,
  shopName,
  onUpdate,
  orderLimitInfo,
  isPerformingConversion,
}: Props) {
  const { t } = useTranslation();
  const { metrics } = useThemedStyles().theme;
  const navigation = useNavigation();
  const list = useScrollToRefusal<ConvertedPektoListItem, ListSection>(orderLimitInfo);
  // One id for the whole list, so at most one tile is active, and activating another takes it from
  // the first.
  const [activeId, setActiveId] = useState<string>();
  // An empty section is dropped together with its header. With 2 unavailable entries and none
  // available only `unavailable` is left; with neither, the list has no sections and shows its
  // empty state.
  const sections = useMemo(
    () =>
      SECTIONS.map((type) => ({ key: type, type, data: { unavailable, available }[type] })).filter(
        ({ data }) => data.length > 0,
      ),
    [available, unavailable],
  );

  // The entry is addressed by its list item, since an unavailable one may have no product whose id
  // could be used.
  const leaveOut = useLatestCallback((itemId: string) => onUpdate(itemId, { quantity: 0 }));
  // `chosen` tells the other screen what is to be ordered already, keyed by product id. Entries
  // without a product or with quantity 0 drop out: with 2 of one product and 0 of another, only
  // the first is passed. Where two entries share a product, the amount of the later one stands.
  const findAlternatives = useLatestCallback(({ listItem, product }: ConvertedPektoListItem) =>
    navigation.navigate('SHOPPING_LIST_TO_BASKET_ALTERNATIVES_SCREEN', {
      productName: listItem.description ?? '',
      productId: product?.id,
      shopName,
      isReorder: false,
      chosen: Object.fromEntries(
        available.flatMap(({ product: chosen, orderUnit, quantity }) =>
          chosen && quantity > 0 ? [[chosen.id, { orderUnit, quantity }]] : [],
        ),
      ),
    }),
  );

  return (
    <KeyboardAwareSectionList
      ref={list}
      testID={makeTestID('ShoppingListToBasketSectionList')}
      extraInsetBottom={8 * metrics.gridSize}
      sections={sections}
      keyExtractor={({ listItem }) => listItem.id}
      ListHeaderComponent={
        <>
          {unavailable.length > 0 && <UnavailableMessage />}
          <PektoBasketOrderLimitExceededMessage message={orderLimitInfo?.message} />
        </>
      }
      ListEmptyComponent={
        <EmptyState
          icon="FunctionalShoppingcartEmpty"
          title={t('pekto:Basket.EmptyState.HeroMessage')}
          body={t('pekto:Basket.EmptyState.BodyCopy')}
        />
      }
      renderSectionHeader={({ section }) => (
        <SectionHeader title={t(SECTION_TITLES[section.type])} />
      )}
      renderItem={({ item, section }) => {
        const { listItem, product, orderUnit, quantity } = item;
        // The type lets an available entry be without a product as well. It gets the plain row,
        // and below this return `product` is certain to be there.
        if (section.type === 'unavailable' || !product)
          return (
            <ShoppingListToBasketUnavailableItem
              item={item}
              onDelete={leaveOut}
              onPressFindAlternatives={findAlternatives}
              isDisabled={isPerformingConversion}
            />
          );
        // `firstOrderUnit` starts from the unit of the product on the list item, not from the
        // entry's current one, so a switch of unit in the tile doesn't carry it along. Only a list
        // item without a product falls back to the current unit.
        return (
          <ConvertedProductTile
            id={listItem.id}
            product={product}
            orderUnit={orderUnit}
            quantity={quantity}
            // An alternative may not be sold as what is on the list.
            firstOrderUnit={
              chooseAmount(
                { orderUnit: listItem.product?.orderUnit ?? orderUnit, quantity },
                product,
              ).orderUnit
            }
            onUpdate={onUpdate}
            isActive={activeId === listItem.id}
            setActiveId={setActiveId}
            isDisabled={isPerformingConversion}
            hasExceededOrderLimit={isOverOrderLimit(orderLimitInfo, product.technicalArticleNumber)}
          />
        );
      }}
    />
  );
}

function UnavailableMessage() {
  const { t } = useTranslation();
  return (
    <MessageListItem
      iconSource="FunctionalWarningCircle"
      title={t('pekto:DkmListToBasket.Steps.Summary.UnavailableProducts.InfoMessage.Title')}
      subtitle={t('pekto:DkmListToBasket.Steps.Summary.UnavailableProducts.InfoMessage.Body')}
    />
  );
}
