/*
 * Draws the top of the home screen inside a tracked banner: a gradient, a background drawing that
 * screen readers skip, and the logo. The title is rendered but can't be seen, and the same text is
 * handed to useWindowTitle.
 */
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useTranslation } from '@/i18n/useTranslation';
import { TrackedBanner } from '@/identity/analytics/banners/TrackedBanner';
import { useWindowTitle } from '@/navigation/windowTitle';
import { Icon } from '@/theme/icons/Icon';
import { RawSvg } from '@/theme/icons/RawSvg';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Text } from '@/ui/text/Text';

/**
 * Serves as both the id and the mbox, as the header has no content item to take an id from.
 */
const BANNER = 'home_hero_banner';

export function HomeScreenHeader() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  const title = t('BottomNavTab.Home');
  useWindowTitle(title);
  // The header's minimum height is 120 with the search bar and 130 without it.
  const hasSearchBar = useFeatureFlag('transversalSearch');
  return (
    <TrackedBanner id={BANNER} mbox={BANNER}>
      <View style={[styles.header, { minHeight: hasSearchBar ? 120 : 130 }]}>
        <View {...HIDDEN_FROM_SCREEN_READERS} style={styles.background}>
          <RawSvg source="MiscHomeScreenYeltoLogoBackground" />
        </View>
        {/* The screen has no title that could be seen. */}
        <Text.Header4 aria-level={1} style={styles.title}>
          {title}
        </Text.Header4>
        <Icon
          source="ShopYelto"
          color={theme.colors.colorPrimary500}
          size={4.75 * theme.metrics.gridSize}
          style={styles.logo}
        />
      </View>
    </TrackedBanner>
  );
}

/**
 * The title is transparent and one by one in size rather than left out, so that the screen keeps
 * its level 1 heading. The hidden overflow cuts off the background drawing at the header's edge.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  header: {
    overflow: 'hidden',
    paddingHorizontal: spacing.m,
    backgroundImage: 'linear-gradient(180deg, rgba(204, 238, 236, 0), rgba(175, 232, 228, 0.4))',
  },
  title: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  background: { position: 'absolute', top: 0, right: 0 },
  logo: { marginTop: spacing.l + spacing.xs },
}));
