import type { GetConsentsOfPreferenceSetQuery } from '@/api/schema';
import { PreferenceSets } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { translate } from '@/i18n/engine';
import { askWhatSuits } from '../../data/preferenceChanges';
import { PREFERENCES_KEYS } from '../../data/preferencesKeys';
import { sendNow } from '../../data/sendNow';
import {
  getConsentsOfPreferenceSetDocument,
  resetPreferencesAndConsentsDocument,
  updateConsentDocument,
} from '../../operations';
import type { Consent, ConsentChoice } from '../foodRules';

const FOOD = { preferenceSetCode: PreferenceSets.Lifestyle };
const CONSENTS_KEY = PREFERENCES_KEYS.getConsentsOfPreferenceSet(FOOD);

/** They stand in one line. */
const CONSENTS = 'food consents';

const nameThem = () => translate('Profile.ManageProfile.Preferences.FeatureTitle');

type SetConsents = { choices: readonly ConsentChoice[] };

/** Says what the customer's diet may be used for. */
export const setFoodConsents = defineChange<SetConsents>({
  name: 'privacy.setFoodConsents',
  touches: () => [CONSENTS, FOOD.preferenceSetCode],
  describe: nameThem,
  async send({ choices }, { request, madeAt }) {
    const agreedAt = new Date(madeAt).toISOString();
    const send = () =>
      request(updateConsentDocument, {
        consentCodes: [...choices],
        agreementDate: agreedAt,
        registrationDate: agreedAt,
        technicalContext: { appSignature: getTechnicalContext() },
      });
    const isGiving = choices.some(({ acceptStatus }) => acceptStatus);
    if (!isGiving) await send();
    else await sendNow({ madeAt, send, isGiven: () => areSet(choices, request) });
  },
}).showIn(CONSENTS_KEY, (data, { choices }) => {
  const find = (code: string) => choices.find(({ consentCode }) => consentCode === code);
  return changeConsents(data, (code, isAccepted) => find(code)?.acceptStatus ?? isAccepted);
});

/** Takes back all that the customer has said about food, and every consent to use it. */
export const resetFoodPreferences = defineChange<null>({
  name: 'privacy.resetFoodPreferences',
  touches: () => [FOOD.preferenceSetCode, CONSENTS],
  describe: nameThem,
  offersRetry: true,
  send: (_input, { request }) =>
    request(resetPreferencesAndConsentsDocument, {
      technicalContext: { appSignature: getTechnicalContext() },
    }),
  onAccepted: (_input, _reply, client) => askWhatSuits(client),
})
  .showIn(CONSENTS_KEY, (data) => changeConsents(data, () => false))
  .showIn(PREFERENCES_KEYS.getPreferences(FOOD), (data) => {
    const isAnyChecked = data.preferences?.some(({ preferences }) =>
      preferences?.some(({ checked }) => checked),
    );
    if (!isAnyChecked) return data;
    return {
      preferences: data.preferences!.map((category) => ({
        ...category,
        preferences: category.preferences?.map((each) => ({ ...each, checked: false })) ?? null,
      })),
    };
  });

function changeConsents(
  data: GetConsentsOfPreferenceSetQuery,
  choose: (code: string, isAccepted: boolean) => boolean,
): GetConsentsOfPreferenceSetQuery {
  const consents = data.consentsOfPreferences?.consents ?? [];
  const isNew = ({ consentCode, acceptStatus }: Consent) =>
    choose(consentCode, acceptStatus ?? false) !== (acceptStatus ?? false);
  if (!consents.some(isNew)) return data;
  return {
    consentsOfPreferences: {
      consents: consents.map((each) =>
        isNew(each) ? { ...each, acceptStatus: !each.acceptStatus } : each,
      ),
    },
  };
}

async function areSet(choices: readonly ConsentChoice[], request: Server['request']) {
  const { consentsOfPreferences } = await request(getConsentsOfPreferenceSetDocument, FOOD);
  return choices.every(({ consentCode, acceptStatus }) =>
    consentsOfPreferences?.consents?.some(
      (each) => each.consentCode === consentCode && (each.acceptStatus ?? false) === acceptStatus,
    ),
  );
}
