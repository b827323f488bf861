/*
 * Draws a card that starts the login when it is pressed. It holds no state and shows no outcome:
 * the price sheet around it reacts to the login and closes.
 */
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import type { ListBrand } from '../storeList/listBrands';

/** In place of a sum, for customers without an account. */
export function SignInForPrice({ textSegment }: Pick<ListBrand, 'textSegment'>) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // The result of the call is dropped on purpose with void, so neither success nor failure changes
  // anything in the card.
  const { handleLogin } = useAuthenticateUser();
  // Two lines are what the card asks for; the helper decides on the limit that is really set.
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // HiddenPrice reads the Subtext under this same prefix as its accessibility label, so a change
  // of that text is heard there too.
  const texts = `ShoppingList.${textSegment}.MenuCardTitle.Unregistered` as const;
  return (
    <Pressable accessibilityRole="button" onPress={() => void handleLogin()} style={styles.card}>
      <Icon source="FunctionalQuestionCircle" color={theme.colors.colorNeutral800} />
      <View style={styles.texts}>
        <Text.Body bold>{t(`${texts}.Body`)}</Text.Body>
        <Text.Subtext numberOfLines={accessibleNumberOfLines(2)}>
          {t(`${texts}.Subtext`)}
        </Text.Subtext>
      </View>
      <Icon source="FunctionalExternalLink" color={theme.colors.colorNeutral800} />
    </Pressable>
  );
}

/**
 * The border styles need the whole theme and are spread first, so that the card's own values win.
 * The texts take the width between the two icons.
 */
const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: {
    ...cardBorderStyles(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.spacing.m,
    padding: theme.spacing.m,
  },
  texts: { flex: 1 },
}));
