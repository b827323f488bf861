/*
 * Draws a menu of five rows that lead on from the privacy settings. Whether the customer is
 * registered decides where two of them go: with an account, the terms and the customer's data open
 * screens inside the app; without one, the terms open as a link and the data row goes straight to
 * the deletion screen. The consents row is the same for everybody, and the last two rows open
 * addresses that come from remote configuration.
 */
import { useNavigation } from '@react-navigation/native';
import { AppTermsAndConditions } from '@/app/configuration/appConstants';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useTranslation } from '@/i18n/useTranslation';
import { MenuPage } from '@/ui/lists/MenuPage';
import { MenuItem } from '@/ui/lists/MenuItem';
import { useUserContext } from './useUserContext';

/** The way to everything about terms, consents and the customer's own data. */
export function PrivacyScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // Picks one address out of the terms by language. It matters only to customers without an
  // account, as the others read the terms on a screen of the app.
  const { appLanguage } = useAppLanguage();
  // The terms row uses this flag for both `isLink` and `onPress`. The two must go on agreeing, or
  // a row marked as a link would open a screen.
  const isRegistered = useIsUserRegistered();
  const userContext = useUserContext();
  const privacyPolicyUrl = useRemoteConfigStringValue('privacyPolicyUrl');
  const cookiePolicyUrl = useRemoteConfigStringValue('cookiePolicyUrl');
  // Used twice: as a subtitle for registered customers only, and as the accessibility hint for
  // both groups, so that a screen reader still says what the row is for where the subtitle is left
  // out.
  const myDataSubtitle = t('Profile.Privacy.MenuCardSubtitle.MyData', userContext);
  return (
    <MenuPage testID={makeTestID('privacyScrollView')}>
      <MenuItem
        title={t('Profile.Privacy.MenuCardTitle.Consents')}
        subtitle={t('Profile.Privacy.MenuCardSubtitle.Consents')}
        onPress={() => navigation.navigate('PROFILE_PRIVACY_CONSENTS')}
      />
      <MenuItem
        title={t('Profile.Privacy.MenuCardTitle.TermsAndConditions')}
        subtitle={t('Profile.Privacy.MenuCardSubtitle.TermsAndConditions')}
        isLink={!isRegistered}
        onPress={() =>
          isRegistered
            ? navigation.navigate('PROFILE_PRIVACY_TERMSANDCONDITIONS')
            : void openUrl(AppTermsAndConditions.termsAndConditionsUrl[appLanguage])
        }
      />
      <MenuItem
        title={t('Profile.Privacy.MenuCardTitle.MyData', userContext)}
        subtitle={isRegistered ? myDataSubtitle : undefined}
        accessibilityHint={myDataSubtitle}
        onPress={() =>
          navigation.navigate(
            isRegistered ? 'PROFILE_PRIVACY_MY_DATA' : 'PROFILE_PRIVACY_MY_DATA_RIGHT_OF_DELETION',
          )
        }
      />
      <MenuItem
        isLink
        title={t('Profile.Privacy.MenuCardTitle.PrivacyStatement')}
        accessibilityHint={t('accessibility:Profile.Privacy.ViewPrivacyStatement')}
        onPress={() => void openUrl(privacyPolicyUrl)}
      />
      <MenuItem
        isLink
        title={t('Profile.Privacy.MenuCardTitle.CookiePolicy')}
        accessibilityHint={t('accessibility:Profile.Privacy.ViewCookiePolicy')}
        onPress={() => void openUrl(cookiePolicyUrl)}
      />
    </MenuPage>
  );
}
