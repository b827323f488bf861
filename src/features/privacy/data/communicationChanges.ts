import type { UpdateCommunicationPreferenceMutationVariables as Variables } from '@/api/schema';
import { PreferenceSets } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { updateCommunicationPreferenceDocument } from '../operations';
import { trackPreferenceChange } from './preferenceEvents';
import { PREFERENCES_KEYS } from './preferencesKeys';

export type SetCommunicationPreference = Pick<Variables, 'type' | 'value'> & {
  /** As the customer reads it. */
  label: string;
};

/** Says whether one kind of message may be sent. */
export const setCommunicationPreference = defineChange<SetCommunicationPreference>({
  name: 'privacy.setCommunicationPreference',
  lastWins: true,
  touches: ({ type }) => [type],
  describe: ({ label }) => label,
  offersRetry: true,
  send: ({ type, value }, { request }) =>
    request(updateCommunicationPreferenceDocument, {
      type,
      value,
      technicalContext: { appSignature: getTechnicalContext() },
    }),
  // The server shows the same choice in these.
  outdates: () => [
    PREFERENCES_KEYS.customerPreferences,
    PREFERENCES_KEYS.getPreferences({ preferenceSetCode: PreferenceSets.Notifications }),
  ],
  onAccepted: ({ type, label, value }) => trackPreferenceChange({ id: type, title: label, value }),
}).showIn(PREFERENCES_KEYS.communicationPreferences, (data, { type, value }) => {
  const preferences = data.communicationPreferences ?? [];
  if (!preferences.some((each) => each.type === type && each.isChecked !== value)) return data;
  return {
    communicationPreferences: preferences.map((each) =>
      each.type === type ? { ...each, isChecked: value } : each,
    ),
  };
});
