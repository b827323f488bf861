/*
 * Fills the place of a price with the price skeleton and, next to it, a link that starts the
 * login. Nothing here waits for a price, so the skeleton stays for as long as this label is
 * mounted. It takes no props, so under memo only its own hooks make it draw again.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { PriceLoader } from './PriceLoader';

/** Prices are for customers with an account: the others are invited to sign in. */
export const UnregisteredPriceLabel = memo(function UnregisteredPriceLabel() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { handleLogin } = useAuthenticateUser();
  return (
    <View style={styles.row}>
      <PriceLoader />
      <Pressable
        accessible
        accessibilityRole="button"
        onPress={() => void handleLogin()}
        style={styles.link}
      >
        <Icon source="FunctionalQuestionCircle" color={theme.colors.colorNeutral500} />
        <Text.Subtext style={styles.text}>{t('ProductDetail.Prices.Unregistered')}</Text.Subtext>
      </Pressable>
    </View>
  );
});

/**
 * Link and text both need flexShrink: React Native doesn't shrink by default, and a long
 * translation would run out of the row instead of wrapping.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  link: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: spacing.s },
  text: { flexShrink: 1, color: colors.colorNeutral600, textDecorationLine: 'underline' },
}));
