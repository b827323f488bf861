/*
 * Defines the map of allowed categories, the preset maps and the two steps a choice goes through.
 * Before storing, it is narrowed to what the server offers; for analytics, the stored map becomes
 * one row per key.
 */
import { CookieConsentCategories } from '@/api/schema/enums';
import type { GetCookieConsentsQuery } from '@/api/schema/generated/graphql';

/** Which cookie categories the customer allows. The order of its keys is the order of the report. */
export type CookieMap = Partial<Record<CookieConsentCategories, boolean>>;

export type CookiePolicy = NonNullable<
  NonNullable<GetCookieConsentsQuery['cookieConsents']>['policies']
>[number];

export type ConsentRecord = { choice: string; category: string; type: 'cookie' };

const { Necessary, Performance, Functional, Targeting, Social } = CookieConsentCategories;

const everyOptionalCategory = (isAllowed: boolean): CookieMap => ({
  [Performance]: isAllowed,
  [Functional]: isAllowed,
  [Targeting]: isAllowed,
  [Social]: isAllowed,
});

/**
 * Necessary being false marks that nobody has chosen yet; filterAvailableCookieConsents sets it to
 * true in each map it returns.
 */
export const NO_CHOICE_YET: CookieMap = { [Necessary]: false, ...everyOptionalCategory(false) };
export const ONLY_NECESSARY: CookieMap = { [Necessary]: true, ...everyOptionalCategory(false) };
export const EVERYTHING: CookieMap = { [Necessary]: true, ...everyOptionalCategory(true) };

/** Leaves out the categories that the server doesn't offer. What is necessary can't be refused. */
export function filterAvailableCookieConsents(
  policies: readonly CookiePolicy[] | null | undefined,
  chosen: CookieMap,
): CookieMap {
  // Null or missing policies give an empty set, so that only Necessary remains in the result.
  const offered = new Set<string | null>(policies?.map(({ category }) => category));
  const available = Object.entries(chosen).filter(([category]) => offered.has(category));
  // Necessary is written last and so wins over a refusal in chosen.
  return { ...Object.fromEntries(available), [Necessary]: true };
}

/** The choice as analytics wants it. */
export function generateConsentSubmitData(cookies: CookieMap): ConsentRecord[] {
  const isNecessaryAllowed = cookies[Necessary] === true;
  // Together with Necessary being on, a count of one means that nothing optional was allowed. {
  // Necessary: true, Performance: false } gives 'no choice - accepted' for the necessary row; with
  // Performance true the count is two and it reads 'accepted'.
  const isNothingElseAllowed = Object.values(cookies).filter(Boolean).length === 1;

  return Object.entries(cookies).map(([category, isAllowed]) => {
    const isNecessary = category === Necessary;
    let choice = isAllowed ? 'accepted' : 'rejected';
    // Overrides the value of each row, even an accepted one, as long as Necessary is off.
    if (!isNecessaryAllowed) choice = 'no choice - rejected';
    else if (isNecessary && isNothingElseAllowed) choice = 'no choice - accepted';
    return { choice, category: isNecessary ? 'strictly' : category.toLowerCase(), type: 'cookie' };
  });
}
