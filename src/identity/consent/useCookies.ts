/*
 * Gives components their reads of the consent slice, its actions, and the choice in the form that
 * page events need.
 */
import { useMemo } from 'react';
import { CookieConsentCategories } from '@/api/schema/enums';
import { useStore } from '@/app/store/useStore';
import { generateConsentSubmitData } from './cookieMap';

export const useIsCookieConsentsAccepted = () =>
  useStore((state) => state.isCookieConsentsAccepted);

export const useCookies = () => useStore((state) => state.cookies);

/**
 * A category that wasn't offered is missing from the map; comparing with true turns that undefined
 * into a plain false.
 */
const useIsCategoryOn = (category: CookieConsentCategories) =>
  useStore((state) => state.cookies[category] === true);

export const useHasPerformanceCookiesEnabled = () =>
  useIsCategoryOn(CookieConsentCategories.Performance);
export const useHasTargettingCookiesEnabled = () =>
  useIsCategoryOn(CookieConsentCategories.Targeting);

export const useCookieActions = () =>
  useStore((state) => ({
    acceptAllCookieConsents: state.acceptAllCookieConsents,
    acceptOnlyNecessaryCookieConsents: state.acceptOnlyNecessaryCookieConsents,
    updateCookieConsents: state.updateCookieConsents,
    updateCookieConsent: state.updateCookieConsent,
  }));

/** The choice as page events carry it. */
export function useCookieConsentParams() {
  const cookies = useCookies();
  // The slice builds a new map for each choice and never changes one in place, so cookies alone
  // tells when the params must be computed again.
  return useMemo(() => ({ consent: generateConsentSubmitData(cookies), cookies }), [cookies]);
}
