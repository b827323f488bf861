/*
 * Holds the cookie choice in the store and puts it into effect. Each action first writes the map
 * with set and then runs applyStoredChoice, which switches the services and reports the submit.
 * Actions that take policies replace the whole map, while updateCookieConsent merges a change into
 * it.
 */
import type { SliceCreator } from '@/app/store/slice';
import { toggleSDKsForCookies, trackConsentSubmitEvent } from './consentEffects';
import {
  type CookieMap,
  type CookiePolicy,
  EVERYTHING,
  filterAvailableCookieConsents,
  NO_CHOICE_YET,
  ONLY_NECESSARY,
} from './cookieMap';

type Policies = readonly CookiePolicy[] | null | undefined;

export type ConsentsSlice = {
  cookies: CookieMap;
  /** The customer has made a choice, whatever it was. */
  isCookieConsentsAccepted: boolean;
  acceptAllCookieConsents(policies: Policies): void;
  acceptOnlyNecessaryCookieConsents(policies: Policies): void;
  updateCookieConsents(policies: Policies, chosen: CookieMap): void;
  updateCookieConsent(change: CookieMap): void;
};

export const consentsSlice: SliceCreator<ConsentsSlice> = (set, get) => {
  const applyStoredChoice = () => {
    // Read back after set, so the services and the report get the filtered or merged map and not
    // the caller's argument.
    const { cookies } = get();
    toggleSDKsForCookies(cookies);
    trackConsentSubmitEvent(cookies);
  };
  const choose = (policies: Policies, chosen: CookieMap) => {
    set({
      cookies: filterAvailableCookieConsents(policies, chosen),
      isCookieConsentsAccepted: true,
    });
    applyStoredChoice();
  };
  return {
    cookies: NO_CHOICE_YET,
    isCookieConsentsAccepted: false,
    acceptAllCookieConsents: (policies) => choose(policies, EVERYTHING),
    acceptOnlyNecessaryCookieConsents: (policies) => choose(policies, ONLY_NECESSARY),
    updateCookieConsents: choose,
    // Doesn't filter by policy and leaves isCookieConsentsAccepted as it was, so it suits a
    // customer who has already answered.
    updateCookieConsent(change) {
      set(({ cookies }) => ({ cookies: { ...cookies, ...change } }));
      applyStoredChoice();
    },
  };
};
