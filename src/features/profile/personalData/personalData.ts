import type {
  GetProfileQuery,
  PhoneInput,
  UpdatePersonalDataMutationVariables,
} from '@/api/schema';
import { CommunicationLanguage, type GenderCode } from '@/api/schema/enums';
import { findStringDifference } from '@/app/text/findStringDifference';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { readDateFieldText, toDateFieldText } from '@/ui/forms/calendarDate';
import { isSamePhones, toInput } from '../phones/savePhones';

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

/** What the customer has changed. Of the phone numbers the form shows the first one. */
export type PersonalDataChange = Pick<
  UpdatePersonalDataMutationVariables,
  'communicationLanguage' | 'dateOfBirth' | 'firstName' | 'genderCode' | 'lastName'
> & { phone?: PhoneInput };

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

/** Everything that the profile has, as the server takes it. */
export const getStoredData = ({
  firstName,
  lastName,
  dateOfBirth,
  genderCode,
  communicationLanguage,
}: PersonalData) => ({ firstName, lastName, dateOfBirth, genderCode, communicationLanguage });

/** What differs from the profile with which the form began: the rest may have changed elsewhere meanwhile. */
export function findChanges(stored: PersonalData, values: PersonalDataValues): PersonalDataChange {
  const { firstName, lastName, dateOfBirth, genderCode, communicationLanguage } = values;
  const isNewDay = toDateFieldText(dateOfBirth) !== stored.dateOfBirth?.slice(0, 10);
  const phone = findChangedPhone(stored.phone, values);
  return {
    ...(firstName !== stored.firstName && { firstName: firstName.trim() }),
    ...(lastName !== stored.lastName && { lastName: lastName.trim() }),
    ...(isNewDay && { dateOfBirth: dateOfBirth?.toISOString() }),
    ...(genderCode !== stored.genderCode && { genderCode }),
    ...(phone && { phone }),
    ...(communicationLanguage !== stored.communicationLanguage && { communicationLanguage }),
  };
}

function findChangedPhone(
  stored: PersonalData['phone'],
  { phoneNumber, phoneCountryCode: countryCode }: PersonalDataValues,
): PhoneInput | undefined {
  const [shown] = stored ?? [];
  const number = phoneNumber.replace(/\D/g, '');
  const isShown = number === shown?.number && countryCode === shown.countryCode;
  return number && !isShown ? { countryCode, number } : undefined;
}

/** The server replaces all numbers at once, so the others go along. */
export const withOtherPhones = (phone: PhoneInput, stored: PersonalData['phone']): PhoneInput[] => [
  phone,
  ...(stored ?? []).slice(1).flatMap((other) => toInput(other) ?? []),
];

type Checked = PersonalData & Pick<NonNullable<GetProfileQuery['profile']>, 'pendingNameChange'>;

/** Whether the profile has all of it. A name that somebody has to look at counts as soon as it waits. */
export function hasChange(
  { pendingNameChange, ...profile }: Checked,
  { phone, ...change }: PersonalDataChange,
): boolean {
  const { firstName, lastName, dateOfBirth, ...others } = getStoredData({ ...profile, ...change });
  const name = `${firstName} ${lastName}`;
  return (
    [pendingNameChange?.pendingFullName, `${profile.firstName} ${profile.lastName}`].includes(
      name,
    ) &&
    dateOfBirth?.slice(0, 10) === profile.dateOfBirth?.slice(0, 10) &&
    others.genderCode === profile.genderCode &&
    others.communicationLanguage === profile.communicationLanguage &&
    (!phone || isSamePhones(profile.phone ?? null, withOtherPhones(phone, profile.phone)))
  );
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
