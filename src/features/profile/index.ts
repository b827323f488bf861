export { defineProfileSave } from './data/saveProfile';
export { getPersonalWords } from './data/getPersonalWords';
export {
  useProfileAddress,
  useProfileFirstName,
  useProfileIsPrivacyUser,
  useProfileIsRobinsonMail,
  useProfileIsRobinsonUser,
  useProfilePhoneNumbers,
  useProfileShouldUpdateAddress,
} from './data/profileAccessors';
export { profileSelectors } from './data/profileSelectors';
export { DELIVERY_ADDRESS_KEYS, EMAIL_MANAGEMENT_KEYS, PROFILE_KEYS } from './data/queryKeys';
export { useEmailStatus } from './data/useEmailStatus';
export { useIsEmailConfirmed } from './data/useIsEmailConfirmed';
export { useIsUserProfileComplete } from './data/useIsUserProfileComplete';
export { useProfileState } from './data/useProfileState';
export { useResendEmailVerification } from './data/useResendEmailVerification';
export { useSelectProfile } from './data/useSelectProfile';
export { isMandatoryDataNeeded } from './domain/missingData';
export { useIsCountrySelectionEnabled } from './useIsCountrySelectionEnabled';
export { useMandatoryDataCheck } from './useMandatoryDataCheck';
export { ConfirmEmailBanner } from './components/ConfirmEmailBanner';
export { ProfileAddressDataForm } from './address/ProfileAddressDataForm';
export {
  type AddressValues,
  getAddress,
  getAddressFields,
  getAddressValues,
  isSameAddress,
} from './address/addressFields';
export { usePhoneNumberRule } from './phones/usePhoneNumberRule';
export { BelgianAddress } from './address/BelgianAddress';
export { useContactUs } from './customerService/useContactUs';
