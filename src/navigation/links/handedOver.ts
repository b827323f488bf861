import type { authenticatedConfig } from './linkingConfig';
import type { ScreenParameters } from '../routeParameters';

type Names<Parameters> = Parameters extends object
  ? {
      [Name in keyof Parameters]-?: [Extract<NonNullable<Parameters[Name]>, object>] extends [never]
        ? never
        : Name;
    }[keyof Parameters]
  : never;

type LinkedIn<Screens> = {
  [Name in keyof Screens]:
    | (Screens[Name] extends string | { readonly path: string } ? Name : never)
    | (Screens[Name] extends { readonly screens: infer Inner } ? LinkedIn<Inner> : never);
}[keyof Screens];
type LinkedScreen = LinkedIn<(typeof authenticatedConfig)['screens']> & keyof ScreenParameters;

/** All that screens with a link take as a record, a list or a function. */
type RecordName = { [Screen in LinkedScreen]: Names<ScreenParameters[Screen]> }[LinkedScreen];

/** Their paths read them from the text of the link. */
type ReadFromLink = 'productIds' | 'recipeIds' | 'type';

/**
 * What screens hand to each other, and no link may: a text in place of a record would break the screen. The type checker
 * names the ones that are missing here.
 */
const RECORDS: { readonly [Name in Exclude<RecordName, ReadFromLink>]: true } = {
  filter: true,
  filters: true,
  partner: true,
  product: true,
  recipeSummary: true,
};

/** A stranger would speak in the app's voice. */
const MESSAGES = ['toastMessage', 'isErrorToast'];

/** Which consent the customer is about to give is said by the screen on which they chose it. */
const DECISIONS = ['externalCheckedConsentCode'];

/** They make a screen act as soon as it opens, which only a press in the app may do. */
const ORDERS = ['addItemToBasket', 'addItemToList'];

export const HANDED_OVER: readonly string[] = [
  ...Object.keys(RECORDS),
  ...MESSAGES,
  ...DECISIONS,
  ...ORDERS,
];
