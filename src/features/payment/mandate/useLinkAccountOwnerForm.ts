import type { RefObject } from 'react';
import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import type { KeyboardAwareScrollViewRef } from '@/ui/keyboard/KeyboardAwareScrollView';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { isValidIbanNumber } from '../domain/iban';
import type { AccountOperation } from './accountOperation';
import { useRequestMandate } from './useRequestMandate';

type Options = {
  operation: AccountOperation;
  scrollViewRef: RefObject<KeyboardAwareScrollViewRef | null>;
};

/** The customer's own account number, which goes to the bank to be signed for. */
export function useLinkAccountOwnerForm({ operation, scrollViewRef }: Options) {
  const { t } = useTranslation();
  const { requestMandate, isRequesting } = useRequestMandate(operation, 'typed');
  const form = useValidatedForm({
    defaultValues: { accountNumber: '' },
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
  return { form, isRequesting };
}
