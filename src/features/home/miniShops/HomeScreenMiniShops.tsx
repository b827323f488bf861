/*
 * Shows the mini shops in the order in which the data hook gives them, and passes each press to
 * the navigation handlers. The transversalSearch flag changes what surrounds them: with it a
 * header stands above the strip, without it the strip moves up over what precedes it. Large text
 * turns both the strip and the header into columns.
 */
import { View } from 'react-native';
import { CountryCode } from '@/api/schema/enums';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useAppCountry } from '@/app/country/appCountry';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Metrics } from '@/theme/metrics';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { ScrollViewWithVisibleScrollBar } from '@/ui/lists/ScrollViewWithVisibleScrollBar';
import { Text } from '@/ui/text/Text';
import { HomeScreenMiniShopButton } from './HomeScreenMiniShopButton';
import { HomeScreenPartnerMiniShopButtonLoader } from './HomeScreenPartnerMiniShopButtonLoader';
import { MINI_SHOP_BUTTON_FULL_LOGO_SIZE } from './miniShopButtonStyles';
import { type MiniShopItem, useHomeScreenMiniShopData } from './useHomeScreenMiniShopData';
import { useMiniShopsNavigationHandlers } from './useMiniShopsNavigationHandlers';

/** A row of shops, each a press away. */
export function HomeScreenMiniShops() {
  const { styles } = useThemedStyles(themedStyles);
  const hasSearchBar = useFeatureFlag('transversalSearch');
  const isColumn = useAccessibilityTextSize().isLargeTextUser;
  // Loading doesn't replace the list: shops that are already known can be pressed while the loader
  // stands behind them.
  const { shops, isPartnerLoading } = useHomeScreenMiniShopData();
  const { handleShowAllPartners, handleShopCardPressed } = useMiniShopsNavigationHandlers();
  return (
    <>
      {hasSearchBar && <Header onShowAll={handleShowAllPartners} />}
      <ScrollViewWithVisibleScrollBar
        style={[styles.strip, !hasSearchBar && styles.overHeader]}
        contentContainerStyle={[styles.shops, isColumn && styles.column]}
      >
        {shops.map((shop) => (
          <HomeScreenMiniShopButton
            key={getKey(shop)}
            shop={shop}
            onPress={() => handleShopCardPressed(shop)}
          />
        ))}
        {isPartnerLoading && <HomeScreenPartnerMiniShopButtonLoader />}
      </ScrollViewWithVisibleScrollBar>
    </>
  );
}

/**
 * Partners and stores share one set of keys, so a slug must never equal a store's value, or React
 * would mix up the two buttons.
 */
const getKey = (shop: MiniShopItem) => ('partner' in shop ? shop.partner.slug : shop.store);

function Header({ onShowAll }: { onShowAll: () => void }) {
  const { t } = useTranslation();
  // The title takes the free width in a row and so pushes the button to the far side. In a column
  // the same flex would act on its height, so large text goes without it.
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { isLargeTextUser } = useAccessibilityTextSize();
  // Elsewhere the header is just its title, with no way to all partners.
  const isInBelgium = useAppCountry() === CountryCode.Be;
  return (
    <View style={[styles.header, isLargeTextUser && styles.headerColumn]}>
      <Text.Header4 style={!isLargeTextUser && styles.title}>
        {t('Home.MiniShops.Title')}
      </Text.Header4>
      {isInBelgium && (
        <Pressable
          accessibilityRole="button"
          testID={makeTestID('showAllPartnersButton')}
          onPress={onShowAll}
        >
          <Text.Subtext medium style={{ color: getReadablePrimary(theme.colors, isDark) }}>
            {t('Home.MiniShops.ShowAll')}
          </Text.Subtext>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The strip's padding and its negative margin cancel out: with an xs of 4, say, 4 is added inside
 * and 4 taken off outside. At the top, overHeader replaces that margin and so has to include it
 * again: for a full logo size of 64 it gives -32 - 4 = -36. The minimum width lets a few shops
 * spread out, while more of them can still make the content wider and scroll.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginHorizontal: spacing.m,
    marginBottom: spacing.m,
  },
  headerColumn: { flexDirection: 'column', alignItems: 'flex-start' },
  title: { flex: 1 },
  // With room for the ring around a button that takes none of the page.
  strip: { marginVertical: -spacing.xs },
  overHeader: { marginTop: -MINI_SHOP_BUTTON_FULL_LOGO_SIZE / 2 - spacing.xs },
  shops: {
    minWidth: Metrics.width,
    justifyContent: 'space-around',
    gap: spacing.m,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.xs,
  },
  column: { flexDirection: 'column' },
}));
