import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useSignOut } from '@/app/store/reset/useSignOut';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { prefetchScreens } from '@/navigation/prefetch';
import { useNavigateToInApp } from '@/navigation/useNavigateToInApp';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import type { FormPageRef } from '@/ui/forms/FormPage';
import { LoadedProfile } from '../components/LoadedProfile';
import { useProfileShouldUpdateAddress } from '../data/profileAccessors';
import { profileSelectors } from '../data/profileSelectors';
import { useSelectProfile } from '../data/useSelectProfile';
import { isAddressNeeded, isMandatoryDataNeeded } from '../domain/missingData';
import { PersonalDataForm } from '../personalData/PersonalDataForm';
import { PersonalDataFormMode } from '../personalData/personalDataFormMode';
import { MandatoryDataPage } from './MandatoryDataPage';
import { MandatoryDataStep } from './MandatoryStepsHeader';
import { useHeldScreen } from './useHeldScreen';

export function MandatoryPersonalDataScreen() {
  const { t } = useTranslation();
  const scrollView: FormPageRef = useRef(null);
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { handleResetNavigationToInApp } = useNavigateToInApp();
  const { shouldUpdateAddress = true } = useProfileShouldUpdateAddress();
  const { data: isComplete = false } = useSelectProfile({
    select: profileSelectors.mandatoryPersonalDataPresent,
  });
  const exit = useSignOut();
  useHeldScreen({
    // Who comes back from the address before that page could hold them is held here.
    isNeeded: ({ address, missingMandatoryData }) =>
      isMandatoryDataNeeded(missingMandatoryData) || isAddressNeeded(address),
    onBackButton: exit.signOut,
  });
  useEffect(() => {
    if (shouldUpdateAddress) prefetchScreens(['MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN']);
  }, [shouldUpdateAddress]);
  const goOn = () => {
    if (!shouldUpdateAddress) return handleResetNavigationToInApp();
    navigation.navigate('MODAL_NAVIGATOR', { screen: 'MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN' });
  };
  // The customer may also have answered on another device.
  useFrontEffect(isComplete, goOn);
  return (
    <MandatoryDataPage
      ref={scrollView}
      testID="mandatoryPersonalDataScrollView"
      title={t('Profile.ManageProfile.MandatoryUserInfo.PersonalData.ScreenTitle')}
      subtitle={t('Profile.ManageProfile.MandatoryUserInfo.PersonalData.BodyCopy')}
      signOutLabel={t('Profile.ManageProfile.UserInfo.PersonalData.TertiaryButton')}
      exit={exit}
      step={shouldUpdateAddress ? MandatoryDataStep.Profile : undefined}
    >
      <LoadedProfile>
        {(profile) => (
          <PersonalDataForm
            personalData={profile}
            formMode={PersonalDataFormMode.Mandatory}
            scrollViewRef={scrollView}
            onSave={() => showOutcome(goOn)}
          />
        )}
      </LoadedProfile>
    </MandatoryDataPage>
  );
}
