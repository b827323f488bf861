import type { FlashListRef } from '@shopify/flash-list';
import { memo, type ReactElement, type RefObject, useCallback, useMemo } from 'react';
import type { ListSubTypeV2, SortOption } from '@/api/schema';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useStickyHeader } from '@/ui/headers/stickyHeaderState';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { KEEP_SCROLL_OFFSET } from '@/ui/keyboard/scrollSettings';
import { EmptyState } from '@/ui/states/EmptyState';
import { areAllItemsCheckedOff } from '../../domain/listItems';
import type { ShoppingListItem } from '../../domain/listTypes';
import { useSortedShoppingListItems } from '../../sorting/useSortedShoppingListItems';
import { ShoppingListItemsScreenContentLoader } from '../../screenStates/ShoppingListItemsScreenContentLoader';
import {
  getRowKey,
  getRowType,
  isItemRow,
  type ListRow,
  mapShoppingListItemsToSectionedShoppingList,
} from './listRows';
import { ListSectionHeader } from './ListSectionHeader';
import { ShoppingListItemsCompletedView } from './ShoppingListItemsCompletedView';

export type ListRef = RefObject<FlashListRef<ListRow> | null>;

type ShoppingListProps = {
  items: readonly ShoppingListItem[];
  listId: string;
  listSubType?: ListSubTypeV2;
  sortOption: SortOption;
  listRef: ListRef;
  onRefresh: () => unknown;
  /** Keep it the same: a new one draws all rows again. */
  renderItem: (item: ShoppingListItem) => ReactElement;
  ListHeaderComponent?: ReactElement;
};

/** The items of any list in their sections, under the floating header of its screen. */
export const ShoppingList = memo(function ShoppingList({
  items,
  listId,
  listSubType,
  sortOption,
  listRef,
  onRefresh,
  renderItem,
  ListHeaderComponent,
}: ShoppingListProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  const { headerHeight, scrollHandler } = useStickyHeader();
  const sections = useSortedShoppingListItems({ items, sortOption, listSubType });
  const rows = useMemo(() => mapShoppingListItemsToSectionedShoppingList(sections), [sections]);

  const renderRow = useCallback(
    ({ item: row }: { item: ListRow }) =>
      isItemRow(row) ? renderItem(row) : <ListSectionHeader {...row} listId={listId} />,
    [renderItem, listId],
  );
  const refreshControl = (
    <RefreshControl
      enabled={isInternetReachable}
      onRefresh={onRefresh}
      progressViewOffset={headerHeight}
    />
  );

  if (sections.isLoading) return <ShoppingListItemsScreenContentLoader />;
  if (items.length === 0) {
    return (
      <EmptyState
        icon="FunctionalListEmpty"
        title={t('ShoppingLists.Detail.EmptyState.HeroMessage')}
        body={t('ShoppingLists.Detail.EmptyState.BodyCopy')}
        refreshControl={refreshControl}
        contentStyle={{ paddingTop: headerHeight }}
      />
    );
  }
  return (
    <KeyboardAwareFlashList
      testID="shoppingListFlashList"
      listRef={listRef}
      data={rows}
      renderItem={renderRow}
      keyExtractor={getRowKey}
      getItemType={getRowType}
      beginning={sortOption}
      maintainVisibleContentPosition={KEEP_SCROLL_OFFSET}
      onScroll={scrollHandler}
      refreshControl={refreshControl}
      contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}
      ListHeaderComponent={
        areAllItemsCheckedOff(items) ? (
          <ShoppingListItemsCompletedView listId={listId} />
        ) : (
          ListHeaderComponent
        )
      }
    />
  );
});

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize } }) => ({
  content: { paddingBottom: 10 * gridSize, backgroundColor: colors.colorNeutral100 },
}));
