import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useIsLeft } from '@/app/helpers/useIsLeft';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { getFirstErrorExtensions, isBadRequestClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { isValidString } from '@/app/text/isString';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useTranslation } from '@/i18n/useTranslation';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { useValidateCardNumber } from './useValidateCardNumber';

/** Checks the card with the server, and goes on to the identity provider: an old account, or a new one. */
export function useRegisterCardInfoForm(cardNumber: string) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const { performOnline } = useOfflineToast();
  const { handleLogin, handleRegister } = useAuthenticateUser();
  const validateCardNumber = useValidateCardNumber();
  const leaveRegistration = useLeaveRegistration();
  return useValidatedForm({
    defaultValues: { cardNumber, postalCode: '', houseNumber: '' },
    validationSchema: object({
      postalCode: string()
        .trim()
        .required(t('Onboarding.Register.CardInfoScreen.postalCode.Required')),
    }),
    async onSubmit(card, { setError }) {
      Keyboard.dismiss();
      const check = () =>
        new Promise<void>((settle) =>
          // Callbacks of the call, not of the hook: they are dropped once the customer has left the screen.
          validateCardNumber(card, {
            onSuccess({ validateCardNumber: account }) {
              const loginEmailHint = account?.loginEmailHint;
              const isDone = isValidString(loginEmailHint)
                ? handleLogin({ my_email: loginEmailHint }).then((result) => result?.accessToken)
                : handleRegister(card);
              void isDone.then((done) => done && leaveRegistration());
            },
            onError(error) {
              if (isInvalidCombination(error)) {
                setError('cardNumber', {
                  message: t(
                    'errors:Onboarding.Register.CardScreenInfo.FieldLabel.InvalidCombination',
                  ),
                });
              } else {
                setUserError({
                  error,
                  message: t('errors:Onboarding.Register.CardScreenInfo.FieldLabel.SubmitFailed'),
                  tracking: { topic: 'something went wrong while checking your personal details' },
                });
              }
            },
            onSettled: () => settle(),
          }),
        );
      // Without a connection the check waits for one, and the customer reads why.
      await performOnline({ onSuccess: check, onCancel: check });
    },
  });
}

/** For who tries the app: the registration stands over it, with all its steps. Others come to another part of the app. */
function useLeaveRegistration() {
  const navigation = useNavigation();
  const isLeft = useIsLeft();
  return () => {
    if (!isLeft.current && navigation.isFocused()) navigation.getParent()?.goBack();
  };
}

const isInvalidCombination = (error: unknown) =>
  isBadRequestClientError(error) &&
  getFirstErrorExtensions(error)?.detail === 'Reason = INVALID_COMBINATION';
