import { PhoneType } from '@/api/schema/enums';
import { useAppCountry, useAppCountryStatus } from '@/app/country/appCountry';
import { getCountryCodeForPhoneCode, phoneCountryCodes } from '@/app/phones/phoneCountryCodes';
import { isMandatoryDataNeeded, useSelectProfile } from '@/features/profile';

/** Whether to ask where the customer shops, and what their phone number suggests. */
export function useCountrySelection() {
  const appCountry = useAppCountry();
  const appCountryStatus = useAppCountryStatus();
  const profile = useSelectProfile().data?.profile;
  const phoneCode = profile?.phone?.find(({ type }) => type === PhoneType.Mobile)?.countryCode;
  return {
    shouldShowCountrySelection:
      appCountryStatus !== 'userDefined' &&
      Boolean(phoneCode) &&
      phoneCode !== phoneCountryCodes[appCountry],
    isMandatoryDataMissing: profile && isMandatoryDataNeeded(profile.missingMandatoryData),
    phoneCountry: phoneCode ? getCountryCodeForPhoneCode(phoneCode) : undefined,
  };
}
