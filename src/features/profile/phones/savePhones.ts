import type { PhoneInput } from '@/api/schema';
import { findPhoneNumbers, type Phone } from '@/app/phones/phoneNumber';
import { defineProfileSave } from '../data/saveProfile';
import { updatePhonesDocument } from '../operations';

/** Null: there is none any more. Without one of them, the profile keeps the number that it has. */
export type ChangedPhones = { mobile?: PhoneInput | null; landline?: PhoneInput | null };

/** The customer has one number of each kind. */
export const savePhones = defineProfileSave({
  name: 'savePhones',
  document: updatePhonesDocument,
  getVariables: async (changed: ChangedPhones, readProfile) => ({
    phones: mergePhones(changed, (await readProfile()).phone),
  }),
  isIn: ({ phone }, changed) => isSamePhones(phone, mergePhones(changed, phone)),
});

/** The server replaces all numbers at once, so what hasn't changed goes along. */
export function mergePhones(changed: ChangedPhones, stored: readonly Phone[] | null): PhoneInput[] {
  const { mobilePhone, fixedPhone } = findPhoneNumbers(stored);
  const { mobile = toInput(mobilePhone), landline = toInput(fixedPhone) } = changed;
  return [mobile, landline].filter((phone) => phone !== null);
}

/** Puts these numbers in the place of all that the profile holds. */
export const replacePhones = defineProfileSave({
  name: 'replacePhones',
  document: updatePhonesDocument,
  getVariables: (phones: readonly Phone[]) => ({
    phones: phones.flatMap((phone) => toInput(phone) ?? []),
  }),
  isIn: ({ phone }, phones) => isSamePhones(phone, phones),
});

export const isSamePhones = (some: readonly Phone[] | null, others: readonly Phone[]) =>
  some?.length === others.length && others.every((phone) => some.some(isSame(phone)));

/** The server leaves out the zero with which a number begins at home. */
const isSame = (one: Phone) => (other: Phone) =>
  one.countryCode === other.countryCode &&
  one.number?.replace(/^0/, '') === other.number?.replace(/^0/, '');

export const toInput = ({ countryCode, number }: Phone = {}): PhoneInput | null =>
  countryCode && number ? { countryCode, number } : null;
