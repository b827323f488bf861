import { useFormik } from 'formik';
import { useMemo } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { getFirstErrorExtensions, isBadRequestClientError } from '@/app/server/clientError';
import { useSetUserError } from '@/app/store/useUserError';
import { isValidString } from '@/app/text/isString';
import { useAuthenticateUser } from '@/identity/session/useAuthenticateUser';
import { useTranslation } from '@/i18n/useTranslation';
import { useFocusFirstInvalidFormInput } from '@/ui/forms/useFocusFirstInvalidFormInput';
import { useValidateCardNumber } from './useValidateCardNumber';

const FIELDS = ['cardNumber', 'postalCode', 'houseNumber'] as const;

/** Checks the card with the server, and goes on to the identity provider: an old account, or a new one. */
export function useRegisterCardInfoForm(cardNumber: string, focusAccessibility: () => void) {
  const { t } = useTranslation();
  const setUserError = useSetUserError();
  const { performOnline } = useOfflineToast();
  const { handleLogin, handleRegister } = useAuthenticateUser();
  const validateCardNumber = useValidateCardNumber({
    onSuccess(loginEmailHint, { houseNumber, ...card }) {
      if (isValidString(loginEmailHint)) void handleLogin({ my_email: loginEmailHint });
      else void handleRegister({ ...card, houseNumber: houseNumber ?? '' });
    },
  });

  const validationSchema = useMemo(
    () =>
      object({
        postalCode: string()
          .trim()
          .required(t('Onboarding.Register.CardInfoScreen.postalCode.Required')),
      }),
    [t],
  );
  const form = useFormik({
    initialValues: { cardNumber, postalCode: '', houseNumber: '' },
    validationSchema,
    onSubmit(card, { setFieldError, setSubmitting }) {
      Keyboard.dismiss();
      const check = () =>
        validateCardNumber(card, {
          onError(error) {
            if (isInvalidCombination(error)) {
              setFieldError(
                'cardNumber',
                t('errors:Onboarding.Register.CardScreenInfo.FieldLabel.InvalidCombination'),
              );
            } else {
              setUserError({
                error,
                message: t('errors:Onboarding.Register.CardScreenInfo.FieldLabel.SubmitFailed'),
                tracking: { topic: 'something went wrong while checking your personal details' },
              });
            }
          },
          onSettled: () => setSubmitting(false),
        });
      // Without a connection the check waits for one, and the customer reads why.
      performOnline({ onSuccess: check, onCancel: check });
    },
  });
  const refs = useFocusFirstInvalidFormInput({
    ...form,
    fieldsOrderedTopToBottom: FIELDS,
    focusAccessibility,
  });
  return { ...form, refs };
}

const isInvalidCombination = (error: unknown) =>
  isBadRequestClientError(error) &&
  getFirstErrorExtensions(error)?.detail === 'Reason = INVALID_COMBINATION';
