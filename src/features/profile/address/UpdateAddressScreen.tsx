/*
 * Puts the address form on a screen of its own, behind a guard for unconfirmed customers and a
 * wait for the profile. One ref goes to both the page and the form, which gives the form access to
 * the page around it. A successful save comes back through finish, which reports it, shows a toast
 * and leaves the screen.
 */
import { useRef } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { useToast } from '@/ui/toasts/useToast';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { LoadedProfile } from '../components/LoadedProfile';
import { trackAddressSubmit } from './addressEvents';
import { ProfileAddressDataForm } from './ProfileAddressDataForm';

export function UpdateAddressScreen() {
  const { t } = useTranslation();
  const scrollView: FormPageRef = useRef(null);
  const leaveScreen = useLeaveScreen();
  const { showToast } = useToast();
  const finish = () => {
    trackAddressSubmit();
    showToast({
      text: t('Profile.ManageProfile.UserInfo.Address.BannerBodyCopy'),
      tracking: { topic: 'address has been updated' },
    });
    leaveScreen();
  };
  // The form is made inside the function that LoadedProfile calls, so its first render finds a
  // profile. It takes its country and values at that moment and doesn't follow later changes.
  return (
    <UnconfirmedGuard
      title={t('Profile.ManageProfile.UnauthorizedState.ManageAddress.Unconfirmed.HeroMessage')}
      description={t('Profile.UnauthorizedState.ManageAddress.Unconfirmed.BodyCopy')}
    >
      <LoadedProfile>
        {() => (
          <FormPage ref={scrollView} testID="editAddressScrollView">
            <ProfileAddressDataForm scrollViewRef={scrollView} onSuccess={finish} />
          </FormPage>
        )}
      </LoadedProfile>
    </UnconfirmedGuard>
  );
}
