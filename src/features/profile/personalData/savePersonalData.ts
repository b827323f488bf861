/*
 * Saves changed personal data, reading the profile first only when the change alone is not enough
 * to send.
 */
import { defineProfileSave } from '../data/saveProfile';
import { updatePersonalDataDocument } from '../operations';
import { getStoredData, hasChange, type PersonalDataChange, withOtherPhones } from './personalData';

type Input = {
  change: PersonalDataChange;
  /** Customer service judges another name, and gets all of the data with it. */
  nameChangeMotivation?: string;
};

export const savePersonalData = defineProfileSave({
  name: 'savePersonalData',
  document: updatePersonalDataDocument,
  async getVariables({ change: { phone, ...change }, nameChangeMotivation }: Input, readProfile) {
    // An empty motivation counts as given too. The change is spread after the stored data, so that
    // a new value replaces the old one.
    if (nameChangeMotivation !== undefined)
      return { ...getStoredData(await readProfile()), ...change, nameChangeMotivation };
    if (!phone) return change;
    return { ...change, phone: withOtherPhones(phone, (await readProfile()).phone) };
  },
  isIn: (profile, { change }) => hasChange(profile, change),
});
