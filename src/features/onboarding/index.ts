export { OnboardingCountryWrapper } from './country/OnboardingCountryWrapper';
export { UsableQRCodeView } from './loyaltyCode/components/UsableQRCodeView';
export { useYeltoQRCodeData } from './loyaltyCode/data/useYeltoQRCodeData';
export { useYeltoQRCode } from './loyaltyCode/useYeltoQRCode';
export { useRegisterNavigation } from './registration/useRegisterNavigation';
export { TermsAndConditionsWrapper } from './terms/TermsAndConditionsWrapper';
