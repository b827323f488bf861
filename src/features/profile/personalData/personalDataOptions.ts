/*
 * Supplies the choices for gender and communication language as value and title pairs, with titles
 * translated on each call.
 */
import { CommunicationLanguage, GenderCode } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';

export function useAvailableGenders() {
  const { t } = useTranslation();
  // Both functions are hooks through useTranslation, so call them while a component renders; the
  // value is the enum member, and the title is for display.
  return [
    { value: GenderCode.M, title: t('Profile.ManageProfile.UserInfo.MenuCardSubtitle.Male') },
    { value: GenderCode.F, title: t('Profile.ManageProfile.UserInfo.MenuCardSubtitle.Female') },
  ];
}

/** In which Yelto writes to the customer; the app has a language of its own. */
export function useAvailableCommunicationLanguages() {
  const { t } = useTranslation();
  return [
    {
      value: CommunicationLanguage.Nl,
      title: t('Profile.ManageProfile.UserInfo.PersonalData.FieldValues.Languages.Dutch'),
    },
    {
      value: CommunicationLanguage.Fr,
      title: t('Profile.ManageProfile.UserInfo.PersonalData.FieldValues.Languages.French'),
    },
  ];
}
