import type { GetConsentsOfPreferenceSetQuery, GetPreferencesQuery } from '@/api/schema';
import { isValidString } from '@/app/text/isString';

export type PreferenceCategory = NonNullable<GetPreferencesQuery['preferences']>[number];
export type Preference = NonNullable<PreferenceCategory['preferences']>[number];
export type Consent = NonNullable<
  NonNullable<GetConsentsOfPreferenceSetQuery['consentsOfPreferences']>['consents']
>[number];
export type ConsentChoice = { consentCode: string; acceptStatus: boolean };

type Categories = readonly PreferenceCategory[] | null | undefined;

const listChecked = (categories: Categories) =>
  (categories ?? []).flatMap(
    ({ preferences }) => preferences?.filter((each) => each.checked) ?? [],
  );

/** Preferences and consents go together: the last of the ones takes the others along. */
export const areAnyOtherPreferencesChecked = (categories: Categories, id: string) =>
  listChecked(categories).some((preference) => preference.id !== id);

export const areAnyOtherConsentsChecked = (consents: readonly Consent[], code: string) =>
  consents.some(({ acceptStatus, consentCode }) => acceptStatus && consentCode !== code);

/** What the customer has ticked, in the server's order. */
export const summarize = (categories: Categories) =>
  listChecked(categories)
    .map(({ title }) => title)
    .filter(isValidString)
    .join(', ');

/** What has to be sent for the codes that the customer has left on: also whatever was on and no longer is. */
export const chooseConsents = (
  consents: readonly Consent[],
  chosen: readonly string[],
): ConsentChoice[] =>
  consents
    .map(({ consentCode, acceptStatus, serviceCode }) => ({
      consentCode,
      isSent: acceptStatus || isValidString(serviceCode) || chosen.includes(consentCode),
      acceptStatus: chosen.includes(consentCode),
    }))
    .flatMap(({ isSent, ...choice }) => (isSent ? [choice] : []));
