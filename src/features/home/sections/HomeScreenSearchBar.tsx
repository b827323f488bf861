/*
 * Draws a rounded bar with two separate buttons: the wide one looks like a text field but only
 * opens the search, and the narrow one opens the barcode scanner. Nothing is typed here, so the
 * bar keeps no text of its own. The wide button's target, onboarding or product search, is chosen
 * by the navigation hook.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTransversalBarcodeScannerNavigation } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';
import { useNavigateToTransversalSearchWithOnboarding } from './useNavigateToTransversalSearchWithOnboarding';

/** Leads to any product: by its name, or by its barcode. */
export function HomeScreenSearchBar() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // Both icons use this colour, and the placeholder takes the same one in the styles below, so
  // change them together.
  const { colorNeutral600 } = theme.colors;
  // The hook returns a function that has its target screen already chosen for this render, so it
  // can go to onPress as it is.
  const openSearch = useNavigateToTransversalSearchWithOnboarding();
  const { navigateToBarcodeScan } = useTransversalBarcodeScannerNavigation();
  return (
    <View style={styles.bar}>
      <PressableArea
        accessibilityRole="button"
        accessibilityLabel={t('accessibility:Home.SearchBar.AccessibilityLabel')}
        accessibilityHint={t('accessibility:Home.SearchBar.AccessibilityHint')}
        testID={makeTestID('homeTransversalSearchBarButton')}
        onPress={openSearch}
        style={styles.search}
      >
        <Icon source="FunctionalSearch" color={colorNeutral600} />
        <Text.Body numberOfLines={1} style={styles.placeholder}>
          {t('Home.SearchBar.Placeholder')}
        </Text.Body>
      </PressableArea>
      <PressableArea
        fingerSized
        accessibilityRole="imagebutton"
        accessibilityLabel={t('accessibility:Home.SearchBar.BarcodeScan.AccessibilityLabel')}
        accessibilityHint={t('accessibility:Home.SearchBar.BarcodeScan.AccessibilityHint')}
        testID={makeTestID('homeTransversalSearchBarBarcodeScannerButton')}
        onPress={() => void navigateToBarcodeScan()}
        style={styles.scan}
      >
        <Icon source="ToolsBarcodeScan" color={colorNeutral600} />
      </PressableArea>
    </View>
  );
}

/**
 * The radius of 25 is half the minimum height of 50, which rounds the ends fully, and the top
 * margin of -25 is the same half. A new height needs all of them changed. The search part takes
 * the free width and stretches to the bar's height, so that presses beside the scanner button
 * reach it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  bar: {
    ...Shadows.shadowHomeCard,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    // Its upper half lies over the header.
    marginTop: -25,
    marginHorizontal: spacing.m,
    marginBottom: spacing.l,
    borderRadius: 25,
    backgroundColor: colors.colorNeutral000,
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: spacing.s,
    paddingLeft: spacing.m,
    borderRadius: 25,
  },
  placeholder: { flex: 1, color: colors.colorNeutral600 },
  scan: { paddingHorizontal: spacing.m },
}));
