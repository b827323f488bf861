/*
 * Chooses what stands in place of a list: a loader, a failure with a retry, an empty state or the
 * list itself. The order of the checks matters, because the list hooks return an empty list while
 * loading and after a failure too; asked first, isEmpty would claim that there are no favourites.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { isPhone } from '@/app/device/windowSize';
import { ProductsListContentLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';

type Props = {
  /**
   * Becomes part of the translation key: 'DKM' leads to Profile.Favorites.DKM.EmptyState.Title. A
   * new shop needs its own texts.
   */
  shop: 'All' | 'DKM' | 'Rilo' | 'Pekto';
  isLoading: boolean;
  hasFailed: boolean;
  isEmpty: boolean;
  onRetry: () => unknown;
  children: ReactNode;
};

/** Around the favourites of a shop: they are on their way, didn't come, or there are none. */
export function FavoriteListStates({
  shop,
  isLoading,
  hasFailed,
  isEmpty,
  onRetry,
  children,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Only phones get the placeholder rows; larger devices show a spinner.
  if (isLoading && !isPhone) return <ActivityIndicator />;
  if (isLoading) {
    return (
      <View style={styles.loader}>
        <ProductsListContentLoader withHeader={shop !== 'All'} />
      </View>
    );
  }
  if (hasFailed) return <FailureState onRetry={onRetry} />;
  if (!isEmpty) return children;
  return (
    <EmptyState
      icon="ToolsFavouriteInactive"
      title={t(`Profile.Favorites.${shop}.EmptyState.Title`)}
      body={t(`Profile.Favorites.${shop}.EmptyState.SubTitle`)}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  loader: { flex: 1, backgroundColor: colors.colorNeutral000 },
}));
