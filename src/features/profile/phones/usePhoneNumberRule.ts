import { string } from 'yup';
import { isValidPhoneNumber } from '@/app/phones/phoneValidation';
import { useTranslation } from '@/i18n/useTranslation';

/** For a form that asks for one number, mobile or not. The calling code is another value of that form. */
export function usePhoneNumberRule(countryCodeName: string) {
  const { t } = useTranslation();
  return string()
    .required(t('errors:Onboarding.PreferredPhoneNumber.AddNew.Mobile.Required'))
    .test(
      'is a phone number',
      t('errors:Onboarding.PreferredPhoneNumber.AddNew.Mobile.Format'),
      (number, { parent }) => isValidPhoneNumber(`${parent[countryCodeName]}${number}`),
    );
}
