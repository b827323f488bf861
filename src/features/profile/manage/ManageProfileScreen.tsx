/*
 * Shows the account menu: a banner for an email change, the items for personal data, email and
 * password, the second factor behind its flag, and the preferences. Email and password go through
 * `useAfterStepUp`, which holds an action under each name and is called with that name; the other
 * account item navigates at once. The screen is also where the provider's pages lead back to, so
 * it runs the hook that tells how such a visit ended.
 */
import { useNavigation } from '@react-navigation/native';
import { isYes } from '@/app/cache/answer';
import { FeatureFlag } from '@/app/configuration/FeatureFlag';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useMFAStatus } from '@/identity/session/useMFAStatus';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { useThemedStyles } from '@/theme/themedStyles';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { EmailChangeRequestVerificationBanner } from '../email/EmailChangeRequestVerificationBanner';
import { PreferenceItems } from './PreferenceItems';
import { useAccountPages } from './useAccountPages';
import { useAccountSetupResultMessages } from './useAccountSetupResultMessages';
import { useAfterStepUp } from './useAfterStepUp';

/** The account, and what the customer prefers. The identity provider's pages lead back here. */
export function ManageProfileScreen() {
  // The setter goes to the messages hook, which calls it after a successful set-up of the second
  // factor and not after a change of password. The item below reads its state from the same
  // `useMFAStatus`.
  const { mfaStatus, set2FactorAuthCompleted } = useMFAStatus();
  useAccountSetupResultMessages(set2FactorAuthCompleted);
  return (
    <MenuPage testID={makeTestID('manageProfileScrollView')}>
      <EmailChangeRequestVerificationBanner />
      <AccountItems />
      <FeatureFlag flag="multiFactorAuthentication">
        <SecondFactorItem isActive={isYes(mfaStatus)} />
      </FeatureFlag>
      <PreferenceItems />
    </MenuPage>
  );
}

function AccountItems() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { editPassword } = useAccountPages();
  // The name given to `afterStepUp` picks the action, so another item that needs a step-up also
  // needs an entry here.
  const afterStepUp = useAfterStepUp({
    // With the step-up flag on, the email screen leaves by itself when no step-up is active, so
    // going there directly would lead straight back.
    email: () => navigation.navigate('PROFILE_ACCOUNT_EMAIL'),
    password: editPassword,
  });
  // Only the password item has `isLink`: it ends at a page of the identity provider, the others at
  // screens of the app.
  return (
    <>
      <MenuItem
        icon="FunctionalAccount"
        title={t('Profile.ManageProfile.MenuCardTitle.UserInfo')}
        accessibilityHint={t('Profile.ManageProfile.MenuCardSubtitle.UserInfo')}
        testID="userInfoListItem"
        onPress={() => navigation.navigate('PROFILE_USERINFO')}
      />
      <MenuItem
        icon="FunctionalMail"
        title={t('Profile.ManageProfile.Account.MenuCardTitle.Email')}
        accessibilityHint={t(
          'accessibility:Profile.ManageProfile.Account.MenuCardTitle.AccessibilityHint.Email',
        )}
        testID="emailListItem"
        onPress={() => afterStepUp('email')}
      />
      <MenuItem
        isLink
        icon="FunctionalPrivacy"
        title={t('Profile.ManageProfile.Account.MenuCardTitle.Password')}
        accessibilityHint={t(
          'accessibility:Profile.ManageProfile.Account.MenuCardTitle.AccessibilityHint.Password',
        )}
        testID="passwordListItem"
        onPress={() => afterStepUp('password')}
      />
    </>
  );
}

/** To the settings of the second factor, or to the reasons for having one. */
function SecondFactorItem({ isActive }: { isActive: boolean }) {
  const { t } = useTranslation();
  const { theme, isDark } = useThemedStyles();
  const navigation = useNavigation();
  // `isActive` is also false while the status is unknown or couldn't be read. Such a customer
  // comes to the modal, which waits for the answer and leaves once it is yes.
  return (
    <MenuItem
      icon="FunctionalVerification"
      title={t('Profile.ManageProfile.Account.MenuCardTitle.MultiFactorAuthentication')}
      subtitle={isActive ? t('Profile.ManageProfile.Account.MenuCardTitle.Active') : undefined}
      subtitleColor={getReadablePrimary(theme.colors, isDark)}
      accessibilityHint={t(
        'accessibility:Profile.ManageProfile.Account.MenuCardTitle.AccessibilityHint.MultiFactorAuthentication',
      )}
      testID="mFAListItem"
      onPress={() =>
        isActive
          ? navigation.navigate('MFA_SETTINGS')
          : navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_PROFILE_ENABLE_MULTI_FACTOR_AUTHENTICATION',
            })
      }
    />
  );
}
