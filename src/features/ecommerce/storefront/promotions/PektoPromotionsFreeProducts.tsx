/*
 * Shows the free products in groups, each under a line with the period of its promotion.
 * usePektoFreeProductsForYou delivers the groups ready made, together with the loading and error
 * flags that choose between placeholder, failure and empty state. It is a plain View that mounts
 * every product at once, and it relies on the screen around it for scrolling.
 */
import { View } from 'react-native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { HorizontalProductTileContentLoader } from '@/features/products';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { EmptyState } from '@/ui/states/EmptyState';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { formatPeriod } from '../domain/formatPeriod';
import { PektoProductsListItem } from '../tiles/PektoProductsListItem';
import { PektoProductTilesProvider } from '../tiles/PektoProductTilesProvider';
import { usePektoFreeProductsForYou } from './usePektoFreeProductsForYou';

/** What the web shop gives away, by the weeks in which it does. */
export function PektoPromotionsFreeProducts() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Every group needs its own startDate, since that is the React key below; two groups with the
  // same date would clash.
  const { groups, isError, isLoading } = usePektoFreeProductsForYou();
  // The groups are drawn whatever the flags say, so groups that are already there stay visible
  // below a loader or a failure. The empty state waits until neither flag is set, or it would
  // flash during loading. Each group has its own tiles provider, and positions start at 0 again in
  // each. Retrying calls the shared refetchFailed, not a refetch of this one query.
  return (
    <View>
      <Text.Header5 style={styles.title}>
        {t('pekto:Promotions.FreeProducts.Swimlane.Title')}
      </Text.Header5>
      {isLoading && <HorizontalProductTileContentLoader />}
      {isError && (
        <FailureState isPage={false} onRetry={refetchFailed} contentStyle={styles.empty} />
      )}
      {!isLoading && !isError && groups.length === 0 && (
        <EmptyState
          icon="CategoryPlaceholder"
          title={t('pekto:Promotions.FreeProducts.Swimlane.EmptyState.Title')}
          body={t('pekto:Promotions.FreeProducts.Swimlane.EmptyState.Subtitle')}
          contentStyle={styles.empty}
        />
      )}
      {groups.map(({ startDate, promotion, products }) => (
        <PektoProductTilesProvider key={startDate}>
          <ListItem bottomDivider>
            <ListItem.Content>
              <ListItem.Subtitle>
                {t('pekto:Promotions.FreeProducts.Swimlane.Subtitle', {
                  from: formatPeriod(promotion).startDate,
                  to: formatPeriod(promotion).endDate,
                })}
              </ListItem.Subtitle>
            </ListItem.Content>
          </ListItem>
          {products.map((product, index) => (
            <PektoProductsListItem
              key={product.id}
              product={product}
              position={index}
              trackedProductList="free products"
            />
          ))}
        </PektoProductTilesProvider>
      ))}
    </View>
  );
}

/**
 * The empty style serves the failure as well, so the two take the same room in the page.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  title: { marginHorizontal: spacing.m, marginTop: spacing.l, marginBottom: spacing.s },
  empty: { paddingVertical: spacing.l, backgroundColor: colors.colorNeutral000 },
}));
