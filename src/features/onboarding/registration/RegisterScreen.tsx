/*
 * Offers two ways to register: with a card, which leads on to REGISTER_CARD, or without one, which
 * starts the registration at once. The second way runs through useRegisterWithoutCard: a check for
 * a connection, then the tracking, then handleRegister, and on success a step back if this screen
 * is still there. While that runs, a loading view takes the place of the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { Image, View } from 'react-native';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { illustrationsSuccessCardLinked } from '@/theme/illustrations/pictures';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Button } from '@/ui/buttons/Button';
import { SigningIn } from '../login/SigningIn';
import { RegisterPage } from './RegisterPage';

/** With or without a card: the first question to who wants an account. */
export function RegisterScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { isLoading, registerWithoutCard } = useRegisterWithoutCard();
  // Comes after the hooks, so their order stays the same in each render. Only the content is
  // swapped: the screen itself stays mounted, and the ref in useRegisterWithoutCard stays true.
  if (isLoading) return <SigningIn loadingStep="Register" />;
  return (
    <RegisterPage title={t('Onboarding.Register.Title')} body={t('Onboarding.Register.Body')}>
      <Image
        {...HIDDEN_FROM_SCREEN_READERS}
        source={illustrationsSuccessCardLinked}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.buttons}>
        <Button.Primary
          title={t('Onboarding.Register.PrimaryButton')}
          testID={makeTestID('registerWithYeltoButton')}
          onPress={() => navigation.navigate('REGISTER_CARD')}
        />
        <Button.Secondary
          title={t('Onboarding.Register.SecondaryButton')}
          testID={makeTestID('registerWithoutYeltoButton')}
          onPress={() => void registerWithoutCard()}
        />
      </View>
    </RegisterPage>
  );
}

function useRegisterWithoutCard() {
  const navigation = useNavigation();
  const { isLoading, handleRegister } = useAuthenticateUser();
  const { performOnline } = useOfflineToast();
  // A ref and not state, because registerWithoutCard reads it after an await, when the values of
  // its own render may be out of date.
  const isOnScreen = useRef(false);
  useEffect(() => {
    // Set here and not just as the initial value: where React runs effects twice, as strict mode
    // does in development, the cleanup would otherwise leave it false for good.
    isOnScreen.current = true;
    return () => {
      isOnScreen.current = false;
    };
  }, []);

  const registerWithoutCard = async () => {
    // Sent before the outcome is known, so it counts attempts and not accounts.
    Analytics.trackEvent({
      event_name: 'form submit',
      form_name: 'account activation',
      form_details1: 'no card',
    });
    // Called without a card, unlike in useRegisterCardInfoForm, which passes the form's values.
    const hasRegistered = await handleRegister();
    // Signing in may have replaced the whole part of the app that this screen belongs to.
    if (hasRegistered && isOnScreen.current && navigation.canGoBack()) navigation.goBack();
  };
  // The page of the identity provider would be a blank one.
  return {
    isLoading,
    registerWithoutCard: () => performOnline({ onSuccess: registerWithoutCard }),
  };
}

/**
 * The picture is 16 grid units high on a small screen and 30 on others: with a gridSize of 8, that
 * is 128 or 240.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  picture: {
    alignSelf: 'center',
    width: '80%',
    // Both answers stay in sight.
    height: gridSize * (Metrics.isSmallScreen ? 16 : 30),
    marginVertical: spacing.l,
  },
  buttons: { gap: spacing.s, marginHorizontal: spacing.m, marginBottom: spacing.l },
}));
