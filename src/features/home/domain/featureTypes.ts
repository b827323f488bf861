/** What a customer has, and what the app offers them: content about anything else is of no use to them. */
export type ValidatorContext = {
  isRegisteredUser: boolean;
  isConfirmedUser: boolean;
  /**
   * A closed set of names: a flag added here must also be filled in by useValidatorContext, or
   * that no longer compiles.
   */
  featureFlags: Record<
    | 'digitalSavings'
    | 'foodPreferences'
    | 'fueling'
    | 'giftCard'
    | 'lists'
    | 'mobileCharging'
    | 'passAlong'
    | 'pekto'
    | 'purchaseStatistics'
    | 'receipts'
    | 'recipes'
    | 'seamlessPay'
    | 'storeAndStationFinder'
    | 'transversalSearch'
    | 'warranties',
    boolean
  >;
};

type Validator = (context: ValidatorContext) => boolean;

const everybody: Validator = () => true;

/**
 * The table below is filled once, at load, but the flag is read from the context at each call, so
 * a changed flag counts at once.
 */
const withFlag =
  (flag: keyof ValidatorContext['featureFlags']): Validator =>
  ({ featureFlags }) =>
    featureFlags[flag];

/**
 * Both are needed: with passAlong on, a customer who isn't registered still gets false.
 */
const registeredWithFlag =
  (flag: keyof ValidatorContext['featureFlags']): Validator =>
  ({ isRegisteredUser, featureFlags }) =>
    isRegisteredUser && featureFlags[flag];

/** Every feature that content can be about, and for whom it is. */
const VALIDATORS = {
  qr_code: everybody,
  home_barcode_scanner: withFlag('transversalSearch'),
  // One of the two is enough: fueling off and mobileCharging on gives true.
  fuelling_and_charging: ({ featureFlags }) => featureFlags.fueling || featureFlags.mobileCharging,
  store_finder: withFlag('storeAndStationFinder'),
  food_preferences: withFlag('foodPreferences'),
  minishop_overview: everybody,
  minishop_dkm: everybody,
  minishop_pekto: withFlag('pekto'),
  lists: withFlag('lists'),
  manage_profile: everybody,
  news_blog: everybody,
  receipts: withFlag('receipts'),
  warranties: withFlag('warranties'),
  purchase_statistics: withFlag('purchaseStatistics'),
  gift_cards: withFlag('giftCard'),
  recipes: withFlag('recipes'),
  // Registered with seamlessPay on, but with the e-mail still to be verified, gives false.
  mobile_pay: ({ isRegisteredUser, isConfirmedUser, featureFlags }) =>
    isRegisteredUser && isConfirmedUser && featureFlags.seamlessPay,
  pass_along: registeredWithFlag('passAlong'),
  digital_savings: registeredWithFlag('digitalSavings'),
} satisfies Record<string, Validator>;

/**
 * Follows the table by itself, because satisfies checks the entries without widening their keys to
 * string.
 */
export type LiveFeatureType = keyof typeof VALIDATORS;

/**
 * The type must be a key of the table. A string from elsewhere needs a check first, as an unknown
 * one finds no function to call.
 */
export const isContentValidForUser = (type: LiveFeatureType, context: ValidatorContext): boolean =>
  VALIDATORS[type](context);
