/*
 * Registers the screens and frames of the profile feature under their route names. Each screen is
 * wrapped in lazyScreen with a dynamic import, so its module is not pulled in by loading this one.
 * The two frames are imported directly and are therefore loaded at once. Screens that serve two
 * routes are made once above the table and listed twice.
 */
import { lazyScreen } from '@/navigation/lazyScreen';
import type { FeatureScreens } from '@/navigation/registry';
import { PreferredPhoneFrame } from './mandatoryData/PreferredPhoneFrame';
import { ProfileFrame } from './ProfileFrame';

/**
 * Shared by the PROFILE_ and PAYMENTS_ routes for the phone number, so a change to the screen
 * shows in both. The modules export their components by name, hence the then that picks one out.
 */
const PhoneNumberScreen = lazyScreen(() =>
  import('./phones/PhoneNumberScreen').then((file) => file.PhoneNumberScreen),
);

/**
 * Serves two routes as well, one for the profile and one for payments.
 */
const UpdateAddressScreen = lazyScreen(() =>
  import('./address/UpdateAddressScreen').then((file) => file.UpdateAddressScreen),
);

/**
 * The keys are the names that navigate calls use, so renaming one means changing its callers too.
 * For example, usePersonalDataForm opens MODAL_NAME_CHANGE_REASON_NAVIGATOR through
 * MODAL_NAVIGATOR, with the changes as profileData. Despite its ending, that key leads straight to
 * a screen, NameChangeReasonScreen. A new screen belongs here with its import inside the callback,
 * as an import at the top would load it together with this table.
 */
export const screens: FeatureScreens = {
  screens: {
    PROFILE_DETAIL: lazyScreen(() =>
      import('./tab/ProfileScreen').then((file) => file.ProfileScreen),
    ),
    PROFILE_MANAGE: lazyScreen(() =>
      import('./manage/ManageProfileScreen').then((file) => file.ManageProfileScreen),
    ),
    MFA_SETTINGS: lazyScreen(() =>
      import('./manage/MFASettingsScreen').then((file) => file.MFASettingsScreen),
    ),
    MODAL_PROFILE_ENABLE_MULTI_FACTOR_AUTHENTICATION: lazyScreen(() =>
      import('./manage/EnableMFASetupScreen').then((file) => file.GuardedEnableMFASetupScreen),
    ),
    PROFILE_ACCOUNT_EMAIL: lazyScreen(() =>
      import('./email/EmailScreen').then((file) => file.EmailScreen),
    ),
    PROFILE_PREFERRED_STORE: lazyScreen(() =>
      import('./screens/PreferredStoreScreen').then((file) => file.PreferredStoreScreen),
    ),
    PROFILE_SETTINGS: lazyScreen(() =>
      import('./settings/SettingsScreen').then((file) => file.SettingsScreen),
    ),
    PROFILE_SETTINGS_LANGUAGE: lazyScreen(() =>
      import('./settings/LanguageScreen').then((file) => file.LanguageScreen),
    ),
    PROFILE_SETTINGS_COUNTRY: lazyScreen(() =>
      import('./settings/CountryScreen').then((file) => file.CountryScreen),
    ),
    PROFILE_SETTINGS_OPEN_SOURCE_LICENSES: lazyScreen(() =>
      import('./licenses/OpenSourceLicensesScreen').then((file) => file.OpenSourceLicensesScreen),
    ),
    PROFILE_USERINFO: lazyScreen(() =>
      import('./personalData/UserInfoScreen').then((file) => file.UserInfoScreen),
    ),
    PROFILE_USERINFO_PERSONAL_DATA: lazyScreen(() =>
      import('./personalData/UpdatePersonalDataScreen').then(
        (file) => file.UpdatePersonalDataScreen,
      ),
    ),
    PROFILE_USERINFO_ADDRESS: UpdateAddressScreen,
    PAYMENTS_USERINFO_ADDRESS: UpdateAddressScreen,
    PROFILE_USERINFO_PHONENUMBER: PhoneNumberScreen,
    PAYMENTS_USERINFO_PHONENUMBER: PhoneNumberScreen,
    MODAL_LOGGED_IN_MANDATORY_PERSONAL_DATA_SCREEN: lazyScreen(() =>
      import('./mandatoryData/MandatoryPersonalDataScreen').then(
        (file) => file.MandatoryPersonalDataScreen,
      ),
    ),
    MODAL_LOGGED_IN_MANDATORY_ADDRESS_SCREEN: lazyScreen(() =>
      import('./mandatoryData/MandatoryAddressScreen').then((file) => file.MandatoryAddressScreen),
    ),
    PREFERRED_PHONE_NUMBER_CHOICE_SCREEN: lazyScreen(() =>
      import('./mandatoryData/PreferredPhoneNumberChoiceScreen').then(
        (file) => file.PreferredPhoneNumberChoiceScreen,
      ),
    ),
    PREFERRED_PHONE_NUMBER_ADD_NEW_SCREEN: lazyScreen(() =>
      import('./mandatoryData/PreferredPhoneNumberScreen').then(
        (file) => file.PreferredPhoneNumberScreen,
      ),
    ),
    MODAL_NAME_CHANGE_REASON_NAVIGATOR: lazyScreen(() =>
      import('./personalData/NameChangeReasonScreen').then((file) => file.NameChangeReasonScreen),
    ),
  },
  frames: { ProfileNavigator: ProfileFrame, PreferredPhoneNavigator: PreferredPhoneFrame },
};
