import { useRef } from 'react';
import { useSignOut } from '@/app/store/reset/useSignOut';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useIsRegisterViaTryTheApp } from '@/identity/session/authAccessors';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ProfileAddressDataForm } from '../address/ProfileAddressDataForm';
import type { FormPageRef } from '@/ui/forms/FormPage';
import { LoadedProfile } from '../components/LoadedProfile';
import { isAddressNeeded } from '../domain/missingData';
import { MandatoryDataPage } from './MandatoryDataPage';
import { MandatoryDataStep } from './MandatoryStepsHeader';
import { useHeldScreen } from './useHeldScreen';

export function MandatoryAddressScreen() {
  const { t } = useTranslation();
  const scrollView: FormPageRef = useRef(null);
  const showOutcome = useShowOutcome();
  const { handleNavigateToInApp, handleResetNavigationToInApp } = useNavigateToInApp();
  const hasTriedApp = useIsRegisterViaTryTheApp();
  const exit = useSignOut();
  useHeldScreen({
    isNeeded: ({ address }) => isAddressNeeded(address),
    onBackButton: exit.signOut,
  });
  const finish = () => {
    Analytics.trackEvent({ event_name: 'form submit', form_name: 'address change' });
    // Who tried the app first finds it as it was.
    showOutcome(hasTriedApp ? handleNavigateToInApp : handleResetNavigationToInApp);
  };
  return (
    <MandatoryDataPage
      ref={scrollView}
      testID="mandatoryAddressScrollView"
      title={t('Profile.ManageProfile.MandatoryUserInfo.Address.ScreenTitle')}
      subtitle={t('Profile.ManageProfile.MandatoryUserInfo.Address.BodyCopy')}
      signOutLabel={t('Profile.ManageProfile.UserInfo.PersonalData.TertiaryButton')}
      exit={exit}
      step={MandatoryDataStep.Address}
    >
      <LoadedProfile>
        {() => <ProfileAddressDataForm scrollViewRef={scrollView} onSuccess={finish} />}
      </LoadedProfile>
    </MandatoryDataPage>
  );
}
