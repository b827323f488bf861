export { useEmailStatus } from './data/useEmailStatus';
export { useIsUserProfileComplete } from './data/useIsUserProfileComplete';
export { useProfileState } from './data/useProfileState';
export { useResendEmailVerification } from './data/useResendEmailVerification';
export { useSelectProfile } from './data/useSelectProfile';
export { isMandatoryDataNeeded } from './domain/missingData';
export { useIsCountrySelectionEnabled } from './useIsCountrySelectionEnabled';
export { useMandatoryDataCheck } from './useMandatoryDataCheck';
