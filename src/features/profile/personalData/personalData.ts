import type { GetProfileQuery, UpdatePersonalDataMutationVariables } from '@/api/schema';
import { CommunicationLanguage, type GenderCode } from '@/api/schema/enums';
import { findStringDifference } from '@/app/text/findStringDifference';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { readDateFieldText, toDateFieldText } from '@/ui/forms/calendarDate';

/** As the profile has it. */
export type PersonalData = Partial<
  Pick<
    NonNullable<GetProfileQuery['profile']>,
    'firstName' | 'lastName' | 'dateOfBirth' | 'genderCode' | 'communicationLanguage' | 'phone'
  >
>;

/** As the form has it, from top to bottom. */
export type PersonalDataValues = {
  firstName: string;
  lastName: string;
  dateOfBirth?: Date;
  genderCode?: GenderCode;
  phoneNumber: string;
  phoneCountryCode: string;
  communicationLanguage: CommunicationLanguage;
};

export type PersonalDataChange = Omit<
  UpdatePersonalDataMutationVariables,
  'updatedAt' | 'technicalContext'
>;

/** The day that the server means, whatever the time zone. */
export const readBirthday = (dateOfBirth: string | null | undefined) =>
  dateOfBirth ? readDateFieldText(dateOfBirth.slice(0, 10)) : undefined;

export function getPersonalDataValues(
  { firstName, lastName, dateOfBirth, genderCode, phone, communicationLanguage }: PersonalData,
  appLanguage: string,
): PersonalDataValues {
  const [shownPhone] = phone ?? [];
  return {
    firstName: firstName ?? '',
    lastName: lastName ?? '',
    dateOfBirth: readBirthday(dateOfBirth),
    genderCode: genderCode ?? undefined,
    phoneNumber: shownPhone?.number ?? '',
    phoneCountryCode: shownPhone?.countryCode ?? getDefaultPhoneCountryCode(),
    communicationLanguage:
      communicationLanguage ??
      (appLanguage === 'fr' ? CommunicationLanguage.Fr : CommunicationLanguage.Nl),
  };
}

/** Everything that was entered, as the server takes it. */
export const getEnteredData = ({
  firstName,
  lastName,
  dateOfBirth,
  genderCode,
  communicationLanguage,
}: PersonalDataValues) => ({
  firstName,
  lastName,
  dateOfBirth: dateOfBirth?.toISOString(),
  genderCode,
  communicationLanguage,
});

/** What differs from the profile with which the form began: the rest may have changed elsewhere meanwhile. */
export function findChanges(stored: PersonalData, values: PersonalDataValues): PersonalDataChange {
  const { firstName, lastName, dateOfBirth, genderCode, communicationLanguage } = values;
  const isNewDay = toDateFieldText(dateOfBirth) !== stored.dateOfBirth?.slice(0, 10);
  const phone = findChangedPhones(stored.phone, values);
  return {
    ...(firstName !== stored.firstName && { firstName: firstName.trim() }),
    ...(lastName !== stored.lastName && { lastName: lastName.trim() }),
    ...(isNewDay && { dateOfBirth: dateOfBirth?.toISOString() }),
    ...(genderCode !== stored.genderCode && { genderCode }),
    ...(phone && { phone }),
    ...(communicationLanguage !== stored.communicationLanguage && { communicationLanguage }),
  };
}

/** The form shows the first number. The server replaces them all, so the others go along. */
function findChangedPhones(
  stored: PersonalData['phone'],
  { phoneNumber, phoneCountryCode: countryCode }: PersonalDataValues,
): PersonalDataChange['phone'] {
  const [shown, ...others] = stored ?? [];
  const number = phoneNumber.replace(/\D/g, '');
  if (!number || (number === shown?.number && countryCode === shown.countryCode)) return undefined;
  const kept = others.flatMap((phone) =>
    phone.countryCode && phone.number
      ? [{ countryCode: phone.countryCode, number: phone.number }]
      : [],
  );
  return [{ countryCode, number }, ...kept];
}

/** More letters than a slip of the pen has. */
const MAJOR = 3;

/** Whether somebody has to look at the new name. */
export function hasMajorDifference(stored: string | null | undefined, entered: string): boolean {
  const { totalCharsAdded, totalCharsRemoved } = findStringDifference(
    withoutJoints(stored ?? ''),
    withoutJoints(entered),
    { ignoreCase: true },
  );
  return totalCharsAdded > MAJOR || totalCharsRemoved > MAJOR;
}

const withoutJoints = (name: string) => name.replace(/[-\s]/g, '');
