/*
 * Builds the yup schema for the personal data form, with messages in the current language. Names
 * are trimmed before they are checked, and a birthday must lie within the age limits. The phone
 * number takes part only on request, and is judged together with the calling code beside it.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { subYears } from 'date-fns/subYears';
import { date, mixed, object, string } from 'yup';
import { isValidPhoneNumber } from '@/app/phones/phoneValidation';
import { useTranslation } from '@/i18n/useTranslation';
import { getToday, toNoon } from '@/ui/forms/calendarDate';

const MINIMUM_AGE = 18;
const HIGHEST_AGE = 150;

/**
 * A function, so that the limit moves along with today: on 10 June 2025 it gives 10 June 1875.
 */
export const getFirstBirthday = () => subYears(getToday(), HIGHEST_AGE);

/** Days are compared, so that nobody has to wait until noon of their birthday. */
export const isOldEnough = (birthday: Date | undefined, now = getToday()) =>
  !birthday || differenceInYears(toNoon(now), toNoon(birthday)) >= MINIMUM_AGE;

export function usePersonalDataRules({ withPhone }: { withPhone: boolean }) {
  const { t } = useTranslation();
  // One message serves three cases: no date, something that is not a date, and a date before
  // getFirstBirthday.
  const noBirthday = t(
    'Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.DateOfBirth.Required',
  );
  // A missing birthday passes isOldEnough, so it is reported as missing and not as too young.
  // Without withPhone, the spread of false adds no phone rule.
  return object({
    firstName: string()
      .trim()
      .required(t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.FirstName')),
    lastName: string()
      .trim()
      .required(t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.LastName')),
    dateOfBirth: date()
      .typeError(noBirthday)
      .required(noBirthday)
      // Whoever types "88" means another year.
      .min(getFirstBirthday(), noBirthday)
      .test(
        'is old enough',
        t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.DateOfBirth.MinimumAge'),
        (birthday) => isOldEnough(birthday),
      ),
    genderCode: mixed().required(
      t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.Gender'),
    ),
    communicationLanguage: mixed().required(
      t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.Language'),
    ),
    ...(withPhone && {
      phoneNumber: string()
        .required(t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.Phone.Required'))
        .test(
          'is a phone number',
          t('Profile.ManageProfile.UserInfo.PersonalData.ErrorMessage.Phone.Format'),
          (number, { parent }) => isValidPhoneNumber(`${parent.phoneCountryCode}${number}`),
        ),
    }),
  });
}
