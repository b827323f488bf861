import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { FlatList } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { PektoBasketPreview } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useLoginEffect } from '@/identity/session/useLoginEffect';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RefreshControl } from '@/ui/keyboard/RefreshControl';
import { NextPageFooter } from '@/ui/lists/NextPageFooter';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { SHOPPINGLISTS_KEYS } from '../data/queryKeys';
import { ShoppingListErrorView } from '../screenStates/ShoppingListErrorView';
import { useOthersChanges } from '../screenStates/useOthersChanges';
import { ShoppingListOverviewItem } from './ShoppingListOverviewItem';
import { type OverviewRow, useScreenData } from './useScreenData';
import { useShoppingListsNavigationButtons } from './useShoppingListsNavigationButtons';

/** Everything that can be shopped with: the basket, the list of each brand, and the customer's own lists. */
export function ShoppingListsOverviewScreen() {
  const { rows, refetch, fetchNextPage, isFetchingNextPage, ...state } = useScreenData();
  const { isInternetReachable } = useInternetStatus();
  const list = useRef<FlatList<OverviewRow>>(null);
  useScrollToTop(list);
  useLoginEffect(() => void refetch());
  useOthersChanges({
    queryKey: SHOPPINGLISTS_KEYS.shoppinglists(),
    isShared: () => rows.some((row) => row.kind === 'list' && row.list.isShared),
  });
  useShoppingListsNavigationButtons();

  if (state.isLoading) return <ActivityIndicator />;
  // What has never come and waits for the connection has failed as well.
  if (!isInternetReachable && !state.hasAnswer) return <Offline.State />;
  if (state.isLoadingError) return <ShoppingListErrorView onRetry={refetch} />;
  return (
    <FlatList
      ref={list}
      data={rows}
      keyExtractor={getKey}
      renderItem={renderRow}
      refreshControl={<RefreshControl enabled={isInternetReachable} onRefresh={refetch} />}
      onEndReached={() => {
        if (!state.isNextPageError) fetchNextPage();
      }}
      ListEmptyComponent={NoLists}
      ListFooterComponent={
        <NextPageFooter
          isFetching={isFetchingNextPage}
          hasFailed={state.isNextPageError}
          onRetry={fetchNextPage}
        />
      }
      contentContainerStyle={rows.length === 0 && FILLING}
    />
  );
}

const FILLING = { flexGrow: 1 };

const getKey = (row: OverviewRow) => (row.kind === 'list' ? row.list.id : row.kind);

function renderRow({ item }: { item: OverviewRow }) {
  if (item.kind === 'basket') return <PektoBasketOverviewItem images={item.images} />;
  if (item.kind === 'list') return <ShoppingListOverviewItem item={item.list} />;
  return <UnknownBasket onRetry={item.retry} />;
}

function UnknownBasket({ onRetry }: { onRetry: () => unknown }) {
  const { styles } = useThemedStyles(themedStyles);
  return <FailureState isPage={false} onRetry={onRetry} contentStyle={styles.failure} />;
}

function PektoBasketOverviewItem({ images }: { images: readonly (string | null)[] }) {
  const navigation = useNavigation();
  return (
    <PektoBasketPreview
      bottomDivider
      basketItemImages={images}
      onPress={() => navigation.navigate('PEKTO_NAVIGATOR', { screen: 'PEKTO_BASKET_SCREEN' })}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  failure: {
    paddingVertical: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));

function NoLists() {
  const { t } = useTranslation();
  return (
    <EmptyState
      icon="FunctionalListEmpty"
      title={t('ShoppingLists.Overview.EmptyState.HeroMessage')}
      body={t('ShoppingLists.Overview.EmptyState.BodyCopy')}
    />
  );
}
