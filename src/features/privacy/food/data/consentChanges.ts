/*
 * Defines the two changes that can be made to food consents: setting some of them, and wiping all
 * consents and preferences together. Each one knows how to send itself, how to find out from the
 * server whether it has already taken effect, and how the cached queries look once it has.
 * `changeConsents` does the cache work for both, and gives back the very same data when nothing
 * differs.
 */
import type { GetConsentsOfPreferenceSetQuery, GetPreferencesQuery } from '@/api/schema';
import { PreferenceSets } from '@/api/schema/enums';
import { defineChange } from '@/app/cache/changes/defineChange';
import type { Server } from '@/app/cache/changes/definition';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { translate } from '@/i18n/engine';
import { askWhatSuits } from '../../data/preferenceChanges';
import { PREFERENCES_KEYS } from '../../data/preferencesKeys';
import {
  getConsentsOfPreferenceSetDocument,
  getPreferencesDocument,
  resetPreferencesAndConsentsDocument,
  updateConsentDocument,
} from '../../operations';
import type { Consent, ConsentChoice } from '../foodRules';

/**
 * Serves as the variables of the requests and as the source of the cache keys. `useConsents`
 * builds its key from the same set code, so what `showIn` changes is what that hook reads.
 */
const FOOD = { preferenceSetCode: PreferenceSets.Lifestyle };
const CONSENTS_KEY = PREFERENCES_KEYS.getConsentsOfPreferenceSet(FOOD);

/** They stand in one line. */
const CONSENTS = 'food consents';

const nameThem = () => translate('Profile.ManageProfile.Preferences.FeatureTitle');

/**
 * Consents that aren't named in `choices` keep their state.
 */
type SetConsents = { choices: readonly ConsentChoice[] };

/** Says what the customer's diet may be used for: now or not at all. */
export const setFoodConsents = defineChange<SetConsents, boolean>({
  name: 'privacy.setFoodConsents',
  needsConnection: true,
  // The same two names as in `resetFoodPreferences`, so the two changes overlap in what they
  // touch.
  touches: () => [CONSENTS, FOOD.preferenceSetCode],
  describe: nameThem,
  async send({ choices }, { request, madeAt }) {
    // Both dates come from `madeAt` and not from a clock read while sending.
    const agreedAt = new Date(madeAt).toISOString();
    await request(updateConsentDocument, {
      consentCodes: [...choices],
      agreementDate: agreedAt,
      registrationDate: agreedAt,
      technicalContext: { appSignature: getTechnicalContext() },
    });
    return true;
  },
  // Yields true or undefined, never false: a choice that isn't found on the server is no result,
  // not a negative one.
  find: async ({ choices }, { request }) => (await areSet(choices, request)) || undefined,
}).showIn(CONSENTS_KEY, (data, { choices }) => {
  // With a on, b off and the single choice b: true, a has no match and keeps its value, while b
  // goes on. It has to be `??`, since with `||` a choice of false would fall back to the old true.
  const find = (code: string) => choices.find(({ consentCode }) => consentCode === code);
  return changeConsents(data, (code, isAccepted) => find(code)?.acceptStatus ?? isAccepted);
});

/**
 * Takes back all that the customer has said about food, and every consent to use it. Sent later, it would also wipe what
 * has been said since on another device.
 */
export const resetFoodPreferences = defineChange<null, boolean>({
  name: 'privacy.resetFoodPreferences',
  needsConnection: true,
  touches: () => [FOOD.preferenceSetCode, CONSENTS],
  explain: () => translate('errors:GlobalErrorToast.GenericError.ToastErrorMessage'),
  offersRetry: true,
  async send(_input, { request }) {
    await request(resetPreferencesAndConsentsDocument, {
      technicalContext: { appSignature: getTechnicalContext() },
    });
    return true;
  },
  // Counts as done only when no consent is accepted and no preference is checked. Anything left in
  // either list gives undefined, and if one of the two requests fails, the whole search fails.
  async find(_input, { request }) {
    const [{ consentsOfPreferences }, { preferences }] = await Promise.all([
      request(getConsentsOfPreferenceSetDocument, FOOD),
      request(getPreferencesDocument, FOOD),
    ]);
    const isAnyLeft =
      consentsOfPreferences?.consents?.some(({ acceptStatus }) => acceptStatus) ||
      hasChecked({ preferences });
    return isAnyLeft ? undefined : true;
  },
  outdates: () => [CONSENTS_KEY, PREFERENCES_KEYS.getPreferences(FOOD)],
  onAccepted: (_input, _reply, client) => askWhatSuits(client),
})
  .showIn(CONSENTS_KEY, (data) => changeConsents(data, () => false))
  .showIn(PREFERENCES_KEYS.getPreferences(FOOD), (data) => {
    // Keeps the same object when there is nothing to untick. It also makes the `!` below valid,
    // because something can be checked only if `preferences` is there.
    if (!hasChecked(data)) return data;
    return {
      preferences: data.preferences!.map((category) => ({
        ...category,
        preferences: category.preferences?.map((each) => ({ ...each, checked: false })) ?? null,
      })),
    };
  });

const hasChecked = ({ preferences: categories }: GetPreferencesQuery) =>
  categories?.some(({ preferences }) => preferences?.some(({ checked }) => checked)) ?? false;

/**
 * `choose` gets each code with its present state and answers with the wanted one.
 */
function changeConsents(
  data: GetConsentsOfPreferenceSetQuery,
  choose: (code: string, isAccepted: boolean) => boolean,
): GetConsentsOfPreferenceSetQuery {
  const consents = data.consentsOfPreferences?.consents ?? [];
  // A missing status counts as off, so choosing false for it is no change. As there are just two
  // states, flipping a new one below gives the chosen value: null with a choice of true becomes
  // true.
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

/**
 * A code that the server doesn't list counts as not set, even if the choice was false. A missing
 * status on a listed one matches false.
 */
async function areSet(choices: readonly ConsentChoice[], request: Server['request']) {
  const { consentsOfPreferences } = await request(getConsentsOfPreferenceSetDocument, FOOD);
  return choices.every(({ consentCode, acceptStatus }) =>
    consentsOfPreferences?.consents?.some(
      (each) => each.consentCode === consentCode && (each.acceptStatus ?? false) === acceptStatus,
    ),
  );
}
