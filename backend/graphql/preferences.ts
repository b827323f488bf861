/*
 * Answers the queries and mutations on what a signed-in customer prefers, allows and wants to be
 * told. The categories, consents and message types are fixed lists; each answer lays the
 * customer's own choices over them. Those choices sit in three stores keyed by `sub`: `choices`
 * for ticked preferences and consents, `communication` for messages, and `customerValues` for
 * loose code and value pairs. Push preferences are listed among the ordinary ones but live in
 * `communication`, so reading and writing must branch on `PUSH_PREFERENCES` in the same way.
 */
import { now } from '../control/state.ts';
import { findCustomer, hasHistory } from '../world/customers.ts';
import { COMMUNICATION, communication, PUSH_PREFERENCES } from '../world/communication.ts';
import {
  choices,
  CONSENTS,
  isChecked,
  PREFERENCES,
  type PreferenceSet,
} from '../world/preferences.ts';
import { saved } from '../world/saved.ts';
import { say, signedIn, type Context } from './context.ts';
import { notFound } from './refusal.ts';

/** Values that the app keeps with the account, such as the preferred store. */
const customerValues = saved<Record<string, string>>('customer-values', (sub) =>
  hasHistory(sub) && findCustomer(sub)?.state !== 'france' ? { ...PREFERRED_STORES } : {},
);

/** Branches of the two brands in Gent, where these customers do their shopping. */
const PREFERRED_STORES = { PREF_PREFSTORE_REDUZ: '600', PREF_PREFSTORE_RILO: '3400' };

/**
 * One pair of dates covers all the codes in the change, accepted or not.
 */
type ConsentChange = {
  consentCodes: { consentCode: string; acceptStatus: boolean }[];
  agreementDate: string;
  registrationDate: string;
};

/**
 * 'all' is a wildcard and not the set of a category. The order of `PREFERENCES` is kept.
 */
const inSet = (set: PreferenceSet) =>
  PREFERENCES.filter((category) => set === 'all' || category.set === set);

export const preferenceResolvers = {
  preferences: ({ preferenceSetCode }: { preferenceSetCode: PreferenceSet }, context: Context) => {
    const { sub } = signedIn(context);
    const chosen = choices.get(sub);
    const messages = communication.get(sub);
    // The tick of a push preference comes from the message it maps to, and is false while nothing
    // is stored for it. The other preferences leave the decision to `isChecked`.
    return inSet(preferenceSetCode).map((category) => ({
      categoryCode: category.code,
      categoryLabel: say(category.label, context),
      categoryDescription: say(category.description, context),
      preferencesV2: category.preferences.map((preference) => ({
        id: preference.id,
        title: say(preference.title, context),
        description: preference.description && say(preference.description, context),
        checked:
          preference.id in PUSH_PREFERENCES
            ? (messages[PUSH_PREFERENCES[preference.id]!] ?? false)
            : isChecked(chosen, preference),
        consents: preference.consents.map((consentCode) => ({ consentCode })),
      })),
    }));
  },
  setPreference: ({ id, value }: { id: string; value: boolean }, context: Context) => {
    // The mutation gets an id without a set, so the search runs over the preferences of all
    // categories.
    const known = PREFERENCES.flatMap(({ preferences }) => preferences).find(
      (preference) => preference.id === id,
    );
    // Stops before anything is stored, so an id outside the catalogue never becomes a key in
    // `checked`.
    if (!known) return notFound('preference');
    const { sub } = signedIn(context);
    // Undefined for an ordinary preference, which then goes to `choices`. Writing a push
    // preference there would have no effect on the answer of `preferences`, which reads its
    // message instead.
    const message = PUSH_PREFERENCES[id];
    if (message) communication.change(sub, (chosen) => (chosen[message] = value));
    else choices.change(sub, ({ checked }) => (checked[id] = value));
    return {
      id,
      title: say(known.title, context),
      checked: value,
      consents: known.consents.map((consentCode) => ({ consentCode })),
    };
  },
  consentsOfPreferences: (
    { preferenceSetCode }: { preferenceSetCode: PreferenceSet },
    context: Context,
  ) => {
    const { consents } = choices.get(signedIn(context).sub);
    // Several preferences may need the same consent. The set holds it once, and filtering
    // `CONSENTS` by it gives the answer the order of that list.
    const needed = new Set(
      inSet(preferenceSetCode).flatMap(({ preferences }) => preferences.flatMap((p) => p.consents)),
    );
    // A consent that the customer never answered has no record: it counts as not accepted and has
    // null for both dates.
    return {
      consentsV2: CONSENTS.filter(({ code }) => needed.has(code)).map(
        ({ code, service, title, explanation }) => ({
          consentCode: code,
          acceptStatus: consents[code]?.isGiven ?? false,
          consentShortText: say(title, context),
          consentManageText: say(explanation, context),
          agreementDate: consents[code]?.agreedAt ?? null,
          registrationDate: consents[code]?.registeredAt ?? null,
          serviceCode: service,
          serviceName: 'Yelto',
          serviceUsage: 'app',
        }),
      ),
    };
  },
  updateConsent: (
    { consentCodes, agreementDate, registrationDate }: ConsentChange,
    context: Context,
  ) => {
    // Unknown codes are dropped without a refusal. Of two codes sent, one of them unknown, only
    // the known one is stored and returned in `resultsV2`.
    const known = consentCodes.filter(({ consentCode }) =>
      CONSENTS.some(({ code }) => code === consentCode),
    );
    // Replaces the whole record of a consent, also when it is refused, so `agreedAt` can be the
    // date of a refusal.
    choices.change(signedIn(context).sub, ({ consents }) => {
      for (const { consentCode, acceptStatus } of known) {
        consents[consentCode] = {
          isGiven: acceptStatus,
          agreedAt: agreementDate,
          registeredAt: registrationDate,
        };
      }
    });
    return { resultsV2: known };
  },
  resetPreferencesAndConsents: (_: object, context: Context) => {
    const lifestyle = inSet('lifestyle').flatMap(({ preferences }) => preferences);
    // Taken once, so that all consents withdrawn by this reset carry the same moment.
    const at = now().toISOString();
    choices.change(signedIn(context).sub, ({ checked, consents }) => {
      for (const { id, consents: needed } of lifestyle) {
        // Removes the choice instead of storing false, so the preference is back to having no
        // answer. The consents do get a record, as refused and dated now; one that a preference in
        // another set also needs is withdrawn with them.
        delete checked[id];
        for (const code of needed)
          consents[code] = { isGiven: false, agreedAt: at, registeredAt: at };
      }
    });
    return { result: true };
  },
  communicationPreferences: (_: object, context: Context) => {
    const chosen = communication.get(signedIn(context).sub);
    return COMMUNICATION.map(({ label, ...preference }) => ({
      ...preference,
      label: say(label, context),
      isChecked: chosen[preference.type] ?? false,
    }));
  },
  updateCommunicationPreference: (
    { type, value }: { type: string; value: boolean },
    context: Context,
  ) => {
    communication.change(signedIn(context).sub, (chosen) => (chosen[type] = value));
    const { label, category } = COMMUNICATION.find((preference) => preference.type === type)!;
    return { type, category, label: say(label, context), isChecked: value };
  },
  customerPreferencesV2: (_: object, context: Context) => {
    const { sub } = signedIn(context);
    // The promotion entry is derived from the message setting and comes last, so it wins over a
    // stored value with the same code. `String` turns it into 'true' or 'false', as the values
    // here are text.
    const values = {
      ...customerValues.get(sub),
      PREF_ACTION_PROMOTION: String(communication.get(sub).ACTIONS_PROMOTIONS ?? false),
    };
    return Object.entries(values).map(([code, value]) => ({ code, value }));
  },
  updateCustomerPreferenceV2: (
    { code, value }: { code: string; value: string },
    context: Context,
  ) => {
    customerValues.change(signedIn(context).sub, (values) => (values[code] = value));
    return { code, value };
  },
};
