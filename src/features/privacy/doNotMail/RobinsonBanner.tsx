/*
 * Shows a banner with a text and one button. Both the text and the action come from the hook,
 * which words them by the registers the customer is in. The banner has no condition of its own and
 * renders even if neither flag is set.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { useRobinson } from './useRobinson';

/** Reminds customers that they asked for no advertising, and offers the way back. */
export function RobinsonBanner() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The button calls handleUpdate through an arrow function without arguments. Passed directly, it
  // would take the press event for a channel instead of asking about both.
  const { getBannerText, handleUpdate } = useRobinson();
  return (
    <View style={styles.banner}>
      <Text.Body style={styles.text}>{getBannerText()}</Text.Body>
      <Pressable accessibilityRole="button" onPress={() => handleUpdate()}>
        <Text.Body bold style={styles.text}>
          {t('Profile.Newsletter.Subscriptions.RobinsonBanner.TertiaryButton')}
        </Text.Body>
      </Pressable>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  banner: { gap: spacing.s, padding: spacing.m, backgroundColor: colors.colorNeutral800 },
  text: { color: colors.colorNeutral000 },
}));
