import { ScrollView, View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useCookieActions, useIsCookieConsentsAccepted } from '@/identity/consent/useCookies';
import useCookieConsents from '@/identity/consent/useCookieConsents';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';

/** The way in, as plain as it can be: cookies, then the identity provider. */
export function SignInScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const hasChosenCookies = useIsCookieConsentsAccepted();
  const { handleLogin, isLoading } = useAuthenticateUser();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Icon source="ShopYelto" size={96} color={theme.colors.colorPrimary500} />
      <Text.Header3 aria-level={1} style={styles.centred}>
        {t('Onboarding.Authentication.WelcomeMessage')}
      </Text.Header3>
      {hasChosenCookies ? (
        <View style={styles.buttons}>
          <Button.Primary
            title={t('Onboarding.Authentication.PrimaryButton')}
            testID={makeTestID('loginButton')}
            loading={isLoading}
            onPress={() => void handleLogin()}
          />
        </View>
      ) : (
        <CookieChoice />
      )}
    </ScrollView>
  );
}

function CookieChoice() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { policies } = useCookieConsents({ withUserFeedback: false });
  const { acceptAllCookieConsents, acceptOnlyNecessaryCookieConsents } = useCookieActions();
  return (
    <View style={styles.buttons}>
      <Text.Body style={styles.centred}>
        {t('Onboarding.CookieSettings.CookieConsentsModal.BodyCopy')}
      </Text.Body>
      <Button.Primary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.PrimaryButton')}
        onPress={() => acceptAllCookieConsents(policies)}
      />
      <Button.Secondary
        title={t('Onboarding.CookieSettings.CookieConsentsModal.SecondaryButton')}
        onPress={() => acceptOnlyNecessaryCookieConsents(policies)}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.l,
    padding: spacing.l,
  },
  centred: { textAlign: 'center' },
  buttons: { alignSelf: 'stretch', gap: spacing.m },
}));
