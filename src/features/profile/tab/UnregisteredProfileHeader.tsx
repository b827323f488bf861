/*
 * Draws the card that stands in the profile tab's header when the profile is known to be
 * incomplete. It holds no state: texts come from the translations, and both actions and the
 * loading state come from useProfileAuthenticationOptions.
 */
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { useProfileAuthenticationOptions } from './useProfileAuthenticationOptions';

/** For who tries the app: what an account brings, and the two ways to one. */
export function UnregisteredProfileHeader() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Both actions check the connection first and return nothing, so they can be given to the
  // buttons as they are. The loading state goes to the login button only; the register button
  // doesn't react to it.
  const { login, register, isLoading } = useProfileAuthenticationOptions();
  return (
    <View style={styles.card}>
      <Text.Header5>{t('Profile.UnregisteredAccountCard.HeroMessage')}</Text.Header5>
      <Text.Body>{t('Profile.UnregisteredAccountCard.BodyCopy')}</Text.Body>
      <View style={styles.buttons}>
        <Button.Primary
          title={t('Profile.UnregisteredAccountCard.PrimaryButton')}
          loading={isLoading}
          testID={makeTestID('loginButton')}
          onPress={login}
        />
        <Button.Secondary
          title={t('Profile.UnregisteredAccountCard.SecondaryButton')}
          testID={makeTestID('registerButton')}
          onPress={register}
        />
      </View>
    </View>
  );
}

/**
 * The gap spaces the texts and the button group; the group adds its own top padding, so the
 * buttons stand twice spacing.s below the body text.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  card: {
    gap: spacing.s,
    paddingVertical: spacing.l,
    paddingHorizontal: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  buttons: { gap: spacing.s, paddingTop: spacing.s },
}));
