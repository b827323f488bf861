import { provideUsableQRCodeView } from '@/app/configuration/maintenance/UsableQRCode';
import { ErrorWrapper } from '@/app/errors/ErrorWrapper';
import { DebugWidget, screens as developerTools } from '@/debug';
import { useRegisterNavigation, useYeltoQRCodeData } from '@/features/onboarding';
import { provideDebugWidget } from '@/features/onboarding/login/DebugWidgetSlot';
import { useFuelStatus } from '@/features/mobility';
import { usePaymentStatus } from '@/features/payment';
import { useDetachPushDevice, useDigitalPreferences } from '@/features/privacy';
import {
  getPersonalWords,
  useEmailStatus,
  useIsUserProfileComplete,
  useProfileState,
  useResendEmailVerification,
  useSelectProfile,
} from '@/features/profile';
import { provideOpensInApp } from '@/app/links/openUrl';
import { providePushDevice } from '@/app/store/reset/pushDevice';
import { provideCustomerHooks } from '@/identity/session/customerHooks';
import { providePersonalWords } from '@/identity/tracing/personalWords';
import { opensInApp } from '@/navigation/links/linkTo';
import { registerScreens } from '@/navigation/registry';
import { drawLater } from '@/ui/drawLater';
import { startScreens } from './screens';

/** Before the sign-in there is only the code for everybody. The customer's own comes with the tabs. */
const UsableQRCodeView = drawLater(() =>
  import('@/features/onboarding/loyaltyCode/components/UsableQRCodeView').then(
    (file) => file.UsableQRCodeView,
  ),
);

/** Hands core what it needs from the features, which it may not know. Runs before anything is drawn. */
export function connectFeatures(): void {
  registerScreens([...startScreens, developerTools], ErrorWrapper);
  provideDebugWidget(DebugWidget);
  provideUsableQRCodeView(UsableQRCodeView);
  provideOpensInApp(opensInApp);
  providePushDevice(useDetachPushDevice);
  providePersonalWords(getPersonalWords);
  provideCustomerHooks({
    useProfileState,
    useEmailStatus,
    useResendEmailVerification,
    useIsUserProfileComplete,
    useRegisterNavigation,
    usePaymentStatus,
    useFuelStatus,
    useDigitalPreferences,
    useYeltoQRCodeData,
    useCustomerProfile: () => useSelectProfile().data?.profile,
  });
}
