import type { QueryClient } from '@tanstack/react-query';
import { PreferenceSets } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import { RefusedError } from '@/app/cache/changes/judge';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { translate } from '@/i18n/engine';
import { getConsentsOfPreferenceSetDocument, updatePreferenceDocument } from '../operations';
import { trackDigitalPreferenceSettingChange, trackPreferenceChange } from './preferenceEvents';
import { PREFERENCES_KEYS } from './preferencesKeys';

export type SetPreference = {
  preferenceSetCode: PreferenceSets;
  id: string;
  value: boolean;
  /** As the customer reads it. */
  title?: string | null;
};

/** Ticked, it means that the customer wants paper. */
export const PREF_PAPERRECEIPT = 'PREF_PAPERRECEIPT';

/** Every product says whether it suits the customer, in whichever answer it came: all are asked for again when next shown. */
export const askWhatSuits = (client: QueryClient) =>
  void client.invalidateQueries({ refetchType: 'none' });

/** Ticks one preference of a set, or no longer. */
export const setPreference = defineChange<SetPreference>({
  name: 'privacy.setPreference',
  lastWins: true,
  touches: ({ id, preferenceSetCode }) => [id, preferenceSetCode],
  // Only push messages are switched on without their list, and so without a name.
  describe: ({ title }) => title || translate('Profile.Settings.Notifications.FeatureTitle'),
  offersRetry: true,
  async send({ id, value, preferenceSetCode }, { request }) {
    if (value && preferenceSetCode === PreferenceSets.Lifestyle) {
      const about = { preferenceSetCode };
      const { consentsOfPreferences } = await request(getConsentsOfPreferenceSetDocument, about);
      const consents = consentsOfPreferences?.consents ?? [];
      // Another phone may have taken them back since the press.
      if (consents.length > 0 && !consents.some(({ acceptStatus }) => acceptStatus))
        throw new RefusedError('Nobody may use it');
    }
    return request(updatePreferenceDocument, {
      id,
      value,
      technicalContext: { appSignature: getTechnicalContext() },
    });
  },
  outdates: ({ preferenceSetCode }) => [
    // Another phone may have changed what stands beside it.
    PREFERENCES_KEYS.getPreferences({ preferenceSetCode }),
    // The server keeps one choice behind these and the messages that each brand may send.
    ...(preferenceSetCode === PreferenceSets.Notifications
      ? [PREFERENCES_KEYS.communicationPreferences]
      : []),
  ],
  onAccepted(change, _reply, client) {
    trackPreferenceChange(change);
    if (change.id === PREF_PAPERRECEIPT) trackDigitalPreferenceSettingChange(change.value);
    if (change.preferenceSetCode === PreferenceSets.Lifestyle) askWhatSuits(client);
  },
}).showIn(
  ({ preferenceSetCode }) => PREFERENCES_KEYS.getPreferences({ preferenceSetCode }),
  (data, { id, value }) => {
    const categories = data.preferences ?? [];
    const isNews = categories.some(({ preferences }) =>
      preferences?.some((each) => each.id === id && each.checked !== value),
    );
    if (!isNews) return data;
    return {
      preferences: categories.map((category) => ({
        ...category,
        preferences:
          category.preferences?.map((each) =>
            each.id === id ? { ...each, checked: value } : each,
          ) ?? null,
      })),
    };
  },
);
