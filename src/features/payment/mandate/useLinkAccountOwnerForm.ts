import { type RefObject, useEffect } from 'react';
import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import { getKept, keepForReload } from '@/platform/reloads';
import type { KeyboardAwareScrollViewRef } from '@/ui/keyboard/KeyboardAwareScrollView';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { isValidIbanNumber } from '../domain/iban';
import type { AccountOperation } from './accountOperation';
import { useRequestMandate } from './useRequestMandate';

type Options = {
  operation: AccountOperation;
  /** The customer is back from there, and may have mistyped the number. */
  hasBankRefused: boolean;
  scrollViewRef: RefObject<KeyboardAwareScrollViewRef | null>;
};

/** In a browser, the bank's page takes the place of the app. */
const KEPT_AS = 'account number';

/** The customer's own account number, which goes to the bank to be signed for. */
export function useLinkAccountOwnerForm({ operation, hasBankRefused, scrollViewRef }: Options) {
  const { t } = useTranslation();
  const { requestMandate, isRequesting, forgetFailure } = useRequestMandate(operation, 'typed');
  const form = useValidatedForm({
    defaultValues: { accountNumber: (hasBankRefused && (getKept(KEPT_AS) as string)) || '' },
    validationSchema: object({
      accountNumber: string()
        .trim()
        .required(t('Profile.Payments.LinkAccountOwner.ErrorMessage.Required'))
        .length(16, t('Profile.Payments.LinkAccountOwner.ErrorMessage.Length'))
        .test(
          'isValidBankAccountNumber',
          t('Profile.Payments.LinkAccountOwner.ErrorMessage.ValidChecksum'),
          isValidIbanNumber,
        ),
    }),
    onSubmit: ({ accountNumber }) => requestMandate(accountNumber.trim()),
    scrollViewRef,
  });
  const { getValues } = form;
  useEffect(() => keepForReload(KEPT_AS, () => getValues('accountNumber')), [getValues]);
  return { form, isRequesting, forgetFailure };
}
