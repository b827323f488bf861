/*
 * Replaces the stored phone numbers and reduces the result to a boolean. Earlier user errors are
 * cleared first and the save is awaited; a failure is told to the user and answered with false, so
 * the caller needs no catch of its own.
 */
import { useTellFailure } from '@/app/errors/useTellFailure';
import type { Phone } from '@/app/phones/phoneNumber';
import { hasStatus } from '@/app/server/clientError';
import { useClearUserErrors } from '@/app/store/useUserError';
import { useTranslation } from '@/i18n/useTranslation';
import { replacePhones } from '../phones/savePhones';

/** Puts the given numbers in the place of all that the profile holds. True once it has them. */
export function useUpdatePreferredPhoneNumber(operation: 'Choice' | 'AddNew') {
  const { t } = useTranslation();
  const tellFailure = useTellFailure();
  const clearErrors = useClearUserErrors();
  return async (phones: readonly Phone[]): Promise<boolean> => {
    clearErrors();
    try {
      await replacePhones(phones);
      return true;
    } catch (error) {
      // With 'Choice', a 422 gives the key Choice.WrongInput and other failures give
      // Choice.SubmitFailed.
      const isRefused = hasStatus(error, 422);
      tellFailure(error, {
        message: t(
          `errors:Onboarding.PreferredPhoneNumber.${operation}.${isRefused ? 'WrongInput' : 'SubmitFailed'}`,
        ),
        topic: isRefused
          ? 'wrong format of phone number'
          : 'something went wrong while saving your phone number',
      });
      return false;
    }
  };
}
