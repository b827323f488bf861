/*
 * Turns a list of button kinds into the controls below a restriction. useGuardButtons prepares one
 * set of props, and CONTROLS picks the component that draws each kind. Logging in, registering and
 * opening the mail app close the guard through onClose; resending the email leaves it open, so
 * that its progress and outcome can be read there.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { openMailApp } from '@/app/links/openMailApp';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import type { CTAMode } from '@/ui/modals/CTAView';
import { Text } from '@/ui/text/Text';
import { useRegisterNavigation, useResendEmailVerification } from '../session/customerHooks';
import { useAuthenticateUser } from '../session/useAuthenticateUser';
import { GuardButtonColumn } from './GuardButtonColumn';

/** What a guard offers to lift its restriction. */
export type GuardButton = 'login' | 'register' | 'resendEmail';

type Options = {
  mode: CTAMode;
  buttons: readonly GuardButton[];
  onClose: () => void;
  onSignedIn?: () => void;
};
type ButtonProps = Pick<Options, 'onClose' | 'onSignedIn'> & {
  inverted: boolean;
  /** Opens the registration. */
  register: () => void;
};

/** The controls in the order given. On a brand's colour they are drawn inverted. */
export function useGuardButtons({ mode, buttons, onClose, onSignedIn }: Options) {
  // Asked for here, since a sheet that shows the buttons lies outside the navigation.
  const { handleRegisterNavigation } = useRegisterNavigation();
  const props = {
    onClose,
    onSignedIn,
    inverted: mode === 'primary',
    register: () => handleRegisterNavigation({ navigateViaModal: true }),
  };
  return (
    <GuardButtonColumn>
      {buttons.map((kind) => {
        // Needs its capital letter: JSX takes a lowercase name for a built-in element and not for
        // a variable.
        const GuardControl = CONTROLS[kind];
        // The kind serves as the key, so it may appear only once in buttons.
        return <GuardControl key={kind} {...props} />;
      })}
    </GuardButtonColumn>
  );
}

function LoginButton({ inverted, onClose, onSignedIn }: ButtonProps) {
  const { t } = useTranslation();
  const { handleLogin } = useAuthenticateUser();
  return (
    <Button.Primary
      inverted={inverted}
      title={t('GlobalComponents.WithUnauthorized.PrimaryButton.Login')}
      testID={makeTestID('loginButton')}
      onPress={() => {
        onClose();
        // The login goes on after the guard was told to close, and the callback is the one held
        // from the moment of the press, so it still runs when this button is gone.
        void handleLogin().then((result) => {
          // A login that ends without a result or without an access token doesn't count as signed
          // in, and onSignedIn isn't called.
          if (result?.accessToken) onSignedIn?.();
        });
      }}
    />
  );
}

/** The guard's screen has to be gone before another one can slide in. */
const GUARD_LEAVES_WITHIN = 600;

function RegisterButton({ inverted, onClose, register }: ButtonProps) {
  const { t } = useTranslation();
  return (
    <Button.Tertiary
      inverted={inverted}
      title={t('GlobalComponents.WithUnauthorized.TertiaryButton.Register')}
      testID={makeTestID('registerButton')}
      onPress={() => {
        onClose();
        // The timer isn't bound to this component, so the registration opens 600 ms later even
        // though the button has left with the guard. Opening it at once would start it while the
        // guard is still leaving.
        setTimeout(register, GUARD_LEAVES_WITHIN);
      }}
    />
  );
}

function ConfirmEmailButtons({ inverted, onClose }: ButtonProps) {
  const { t } = useTranslation();
  return (
    <>
      <Button.Primary
        inverted={inverted}
        title={t('GlobalComponents.WithUnauthorized.PrimaryButton.OpenMailApp')}
        testID={makeTestID('openMailAppButton')}
        onPress={() => {
          // The opening isn't awaited, so the guard closes without waiting for the mail app.
          void openMailApp();
          onClose();
        }}
      />
      <ResendButton inverted={inverted} />
    </>
  );
}

/**
 * Stands apart from the mail button so that the state of the request belongs to this control
 * alone, and its hooks run only where a guard offers resendEmail.
 */
function ResendButton({ inverted }: Pick<ButtonProps, 'inverted'>) {
  const { t } = useTranslation();
  const { handleResendEmailVerification, isResending, isSentSuccessful } =
    useResendEmailVerification();
  const tellFailure = useTellFailure();
  // Only a failure is handled in the callback; sending and success reach the screen through the
  // two flags of the hook.
  const resend = useCallback(() => {
    handleResendEmailVerification(undefined, (error) =>
      tellFailure(error, {
        message: t('errors:GlobalComponents.WithUnauthorized.ResendVerificationFailed'),
        topic: 'failed to resend verification email',
      }),
    );
  }, [handleResendEmailVerification, tellFailure, t]);

  // The text takes the button's place, so a second request can't be started while one is running
  // or after one has succeeded. Success is checked first inside and wins should both flags be set.
  // The polite live region lets the Android screen reader announce the change without
  // interrupting.
  if (isResending || isSentSuccessful) {
    return (
      <Text.Body bold style={styles.status} accessibilityLiveRegion="polite">
        {isSentSuccessful
          ? t('GlobalComponents.WithUnauthorized.EmailConfirmation.BodyCopy.EmailSent')
          : t('GlobalComponents.WithUnauthorized.EmailConfirmation.BodyCopy.Sending')}
      </Text.Body>
    );
  }
  return (
    <Button.Secondary
      inverted={inverted}
      title={t('GlobalComponents.WithUnauthorized.TertiaryButton.Resend')}
      testID={makeTestID('resendButton')}
      onPress={resend}
    />
  );
}

/**
 * Needs an entry for each GuardButton, or the lookup in useGuardButtons no longer passes strict
 * type checking. The resendEmail kind draws two buttons, one for the mail app and one to send
 * again. The object may stand below the hook because it is read only while rendering.
 */
const CONTROLS = {
  login: LoginButton,
  register: RegisterButton,
  resendEmail: ConfirmEmailButtons,
};

const styles = StyleSheet.create({ status: { textAlign: 'center' } });
