export { useEmailStatus } from './data/useEmailStatus';
export { useIsUserProfileComplete } from './data/useIsUserProfileComplete';
export { useProfileState } from './data/useProfileState';
export { useResendEmailVerification } from './data/useResendEmailVerification';
export { useSelectProfile } from './data/useSelectProfile';
export { useMandatoryDataCheck } from './useMandatoryDataCheck';
