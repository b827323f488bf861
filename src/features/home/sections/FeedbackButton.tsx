import { useTranslation } from '@/i18n/useTranslation';
import { useHasPerformanceCookiesEnabled } from '@/identity/consent/useCookies';
import { feedback } from '@/platform/feedback';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';

/** A tab at the lower edge of the screen, over the feed. The feedback service counts as measuring, so it needs consent. */
export function FeedbackButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  if (!useHasPerformanceCookiesEnabled() || !feedback.hasForms) return null;
  const label = t('Home.Usabilla.ButtonLabel');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      // Any larger, it would take presses from the feed above it.
      hitSlop={0}
      style={styles.tab}
    >
      <Text.Subtext style={styles.label}>{label}</Text.Subtext>
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  tab: {
    position: 'absolute',
    right: spacing.m,
    bottom: 0,
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    borderTopLeftRadius: borderRadius.m,
    borderTopRightRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral800,
  },
  label: { fontSize: 14, color: colors.colorNeutral000 },
}));
