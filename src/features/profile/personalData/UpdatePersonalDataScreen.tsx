/*
 * Lets the customer change the personal data, behind a guard for unconfirmed users and once the
 * profile is loaded. The banner is put above the form while a name change is pending. After a
 * save, a toast confirms it and the way leads to the user info.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { useToast } from '@/ui/toasts/useToast';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { LoadedProfile } from '../components/LoadedProfile';
import { NameChangeBanner } from './NameChangeBanner';
import { PersonalDataForm } from './PersonalDataForm';
import { PersonalDataFormMode } from './personalDataFormMode';

export function UpdatePersonalDataScreen() {
  const { t } = useTranslation();
  // Shared by two components: FormPage attaches it to the page, and the form inside receives it as
  // scrollViewRef to reach the page around it.
  const scrollView: FormPageRef = useRef(null);
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { showToast } = useToast();
  const finish = () => {
    showToast({
      text: t('Profile.ManageProfile.UserInfo.PersonalData.BannerBodyCopy'),
      tracking: { topic: 'your personal details have been updated' },
    });
    // The navigation is handed over as a function and not run here, so that showOutcome stays in
    // charge of it.
    showOutcome(() => navigation.navigate('PROFILE_USERINFO'));
  };
  return (
    <UnconfirmedGuard
      title={t('Profile.ManageProfile.UnauthorizedState.ManageProfile.Unconfirmed.HeroMessage')}
      description={t('Profile.UnauthorizedState.ManageProfile.Unconfirmed.BodyCopy')}
    >
      <LoadedProfile>
        {(profile) => (
          <FormPage ref={scrollView} testID="personalDataFormScrollView">
            {profile.pendingNameChange && <NameChangeBanner />}
            <PersonalDataForm
              personalData={profile}
              formMode={PersonalDataFormMode.Update}
              scrollViewRef={scrollView}
              onSave={finish}
            />
          </FormPage>
        )}
      </LoadedProfile>
    </UnconfirmedGuard>
  );
}
