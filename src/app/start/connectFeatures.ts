import { provideUsableQRCodeView } from '@/app/configuration/maintenance/UsableQRCode';
import { ErrorWrapper } from '@/app/errors/ErrorWrapper';
import { UsableQRCodeView, useYeltoQRCodeData } from '@/features/onboarding';
import { usePaymentStatus } from '@/features/payment';
import {
  useEmailStatus,
  useIsUserProfileComplete,
  useProfileState,
  useResendEmailVerification,
  useSelectProfile,
} from '@/features/profile';
import { provideCustomerHooks } from '@/identity/session/customerHooks';
import { registerScreens } from '@/navigation/registry';
import { featureScreens } from './screens';

/** Hands core what it needs from the features, which it may not know. Runs before anything is drawn. */
export function connectFeatures(): void {
  registerScreens(featureScreens, ErrorWrapper);
  provideUsableQRCodeView(UsableQRCodeView);
  provideCustomerHooks({
    useProfileState,
    useEmailStatus,
    useResendEmailVerification,
    useIsUserProfileComplete,
    usePaymentStatus,
    useYeltoQRCodeData,
    useCustomerProfile: () => useSelectProfile().data?.profile,
  });
}
