/*
 * Builds the form for another sign-in address: its first value, its rules and what a submit does.
 * `onSubmit` sends the trimmed address with `requestEmailChange` and calls `onSuccess` when that
 * succeeds. An error ends in one of three ways: a 403 leaves the screen, a 422 or 400 puts a
 * message at the field, and anything else goes to `tellFailure`.
 */
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useTellFailure } from '@/app/errors/useTellFailure';
import { hasStatus } from '@/app/server/clientError';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { type FormOptions, useValidatedForm } from '@/ui/forms/useValidatedForm';
import { requestEmailChange } from './requestEmailChange';

type EmailValues = { email: string };

export type EmailFormOptions = Pick<FormOptions<EmailValues>, 'scrollViewRef'> & {
  /** With which the customer signs in. */
  currentEmail: string | null | undefined;
  /** Waits for its confirmation. */
  openRequest: string | null | undefined;
  onSuccess: (requestedEmail: string) => void;
};

/** Words with single dots between them, or anything in quotes; then a domain, or an address of numbers in brackets. */
const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

export function useEmailForm({
  currentEmail,
  openRequest,
  scrollViewRef,
  onSuccess,
}: EmailFormOptions) {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const leaveScreen = useLeaveScreen();
  const invalid = t('Profile.ManageProfile.Account.Email.ErrorMessage.Invalid');
  return useValidatedForm<EmailValues>({
    defaultValues: { email: openRequest ?? '' },
    validationSchema: object({
      email: string()
        .trim()
        .required(t('Profile.ManageProfile.Account.Email.ErrorMessage.Required'))
        .matches(EMAIL, invalid)
        .email(invalid)
        .test(
          'unchanged',
          t('Profile.ManageProfile.Account.Email.ErrorMessage.Unchanged'),
          (email) => email?.toLowerCase() !== currentEmail?.toLowerCase(),
        ),
    }),
    scrollViewRef,
    async onSubmit(values, { setError }) {
      const email = values.email.trim();
      Keyboard.dismiss();
      Analytics.trackEvent({ event_name: 'form submit', form_name: 'email change' });
      try {
        await requestEmailChange({ newEmail: email });
      } catch (error) {
        // The second factor is too long ago.
        if (hasStatus(error, 403)) return leaveScreen();
        // The server can refuse an address that passed the rules above; it then gets the same text
        // as a malformed one.
        if (hasStatus(error, 422)) return setError('email', { message: invalid });
        if (hasStatus(error, 400)) {
          return setError('email', {
            message: t('Profile.ManageProfile.Account.Email.ErrorMessage.EmailAlreadyExists'),
          });
        }
        return tellFailure(error, {
          message: t('errors:Profile.ManageProfile.UserInfo.Email.RequestChangeFailed'),
          topic: 'something went wrong while trying to change your email',
        });
      }
      // Reached only without an error, since every way through the `catch` returns.
      onSuccess(email);
    },
  });
}
