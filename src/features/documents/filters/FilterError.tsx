/*
 * Shows the message for a filter error, in an area that keeps its minimum height when there is
 * none.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';
import type { FilterErrors } from './filterRules';

/**
 * The codes of `FilterErrors` without undefined. The code becomes the end of a translation key:
 * 'ToDate' is looked up as 'errors:Profile.Receipts.Overview.Digital.Filter.ToDate', so a new code
 * needs a text there.
 */
type FilterErrorProps = { error?: NonNullable<FilterErrors[keyof FilterErrors]> };

/** What is wrong with two fields together. There is always room for it, so that nothing below jumps. */
export function FilterError({ error }: FilterErrorProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.area}>
      {error && (
        <Text.Subtext accessibilityLiveRegion="assertive" style={styles.error}>
          {t(`errors:Profile.Receipts.Overview.Digital.Filter.${error}`)}
        </Text.Subtext>
      )}
    </View>
  );
}

/**
 * A minimum instead of a fixed height lets the area grow for a long message or large letters.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  area: { minHeight: 5 * metrics.gridSize, paddingHorizontal: spacing.m },
  error: { color: colors.errorForeground },
}));
