/*
 * Knows the features that home content can be about and decides who gets to see them. A raw name
 * is first checked by `isFeatureType`, then turned into its present form by `getLiveFeatureType`,
 * and only then judged by `isContentValidForUser`; the icon is looked up by the present name too.
 * The name types are derived from the two tables, so a new entry there is enough to extend them.
 */
import { isString } from '@/app/text/isString';
import type { IconSource } from '@/theme/icons/iconSource';

/** What a customer has, and what the app offers them: content about anything else is of no use to them. */
export type ValidatorContext = {
  isRegisteredUser: boolean;
  /**
   * Matters only together with `isRegisteredUser`: the one validator that asks for it, that of
   * `mobile_pay`, wants both.
   */
  isConfirmedUser: boolean;
  /**
   * Each flag has to be given, so a validator never meets a missing one. The helpers below accept
   * only these names, which lets the compiler find a misspelt flag.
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

/**
 * Stands in for an entry without a validator, so that the check has a function to call in either
 * case.
 */
const DEFAULT_VALIDATOR: Validator = () => true;

/**
 * Returns a function and reads no flag itself, so the table can be built once while the flags are
 * looked up at each check.
 */
const withFlag =
  (flag: keyof ValidatorContext['featureFlags']): Validator =>
  ({ featureFlags }) =>
    featureFlags[flag];

/**
 * For features that need an account as well: with the flag on, a guest still gets false.
 */
const registeredWithFlag =
  (flag: keyof ValidatorContext['featureFlags']): Validator =>
  ({ isRegisteredUser, featureFlags }) =>
    isRegisteredUser && featureFlags[flag];

/**
 * The icon is required, which is why looking one up needs no fallback.
 */
type LiveFeature = {
  icon: IconSource;
  /** Without one it is for everybody. */
  validator?: Validator;
};

/** Every feature that content can be about, and for whom it is. */
export const HOME_LIVE_FEATURE_TYPES = {
  qr_code: { icon: 'ToolsYeltoQrCode' },
  home_barcode_scanner: { icon: 'ToolsBarcodeScan', validator: withFlag('transversalSearch') },
  fuelling_and_charging: {
    icon: 'ToolsFueling',
    // One of the two is enough: with fuelling off and charging on, the feature is still shown.
    validator: ({ featureFlags }) => featureFlags.fueling || featureFlags.mobileCharging,
  },
  store_finder: { icon: 'ToolsStoreLocator', validator: withFlag('storeAndStationFinder') },
  food_preferences: {
    icon: 'FunctionalLifestylePreferences',
    validator: withFlag('foodPreferences'),
  },
  minishop_overview: { icon: 'MainNavShopsActive' },
  minishop_dkm: { icon: 'ShopHarvel' },
  minishop_pekto: { icon: 'ShopPikwell', validator: withFlag('pekto') },
  lists: { icon: 'MainNavListsActive', validator: withFlag('lists') },
  manage_profile: { icon: 'MainNavProfileActive' },
  news_blog: { icon: 'ToolsNews' },
  receipts: { icon: 'ToolsReceipt', validator: withFlag('receipts') },
  warranties: { icon: 'ToolsWarranties', validator: withFlag('warranties') },
  purchase_statistics: { icon: 'ToolsStats', validator: withFlag('purchaseStatistics') },
  gift_cards: { icon: 'ToolsGiftcards', validator: withFlag('giftCard') },
  recipes: { icon: 'ToolsRecipes', validator: withFlag('recipes') },
  mobile_pay: {
    icon: 'ToolsPayment',
    // All three have to hold. A customer who is registered but not yet confirmed gets false even
    // with the flag on.
    validator: ({ isRegisteredUser, isConfirmedUser, featureFlags }) =>
      isRegisteredUser && isConfirmedUser && featureFlags.seamlessPay,
  },
  pass_along: { icon: 'ShopPassAlong', validator: registeredWithFlag('passAlong') },
  digital_savings: {
    icon: 'ToolsDigitalSavings',
    validator: registeredWithFlag('digitalSavings'),
  },
} satisfies Record<string, LiveFeature>;

/**
 * `satisfies` checks the table without widening it, so these are its exact keys and not just any
 * string.
 */
export type LiveFeatureType = keyof typeof HOME_LIVE_FEATURE_TYPES;

/** Names in older content, and the version of the app that first understood the new one. */
export const HOME_DEPRECATED_FEATURE_TYPES = {
  fuellingAndCharging: { deprecatedBy: 'fuelling_and_charging', since: '2.32.0' },
  seamlessPay: { deprecatedBy: 'mobile_pay', since: '2.32.0' },
  passAlong: { deprecatedBy: 'pass_along', since: '2.31.0' },
} satisfies Record<string, { deprecatedBy: LiveFeatureType; since: string }>;

/**
 * What content may call a feature. Code that needs the table of live features has to go through
 * `getLiveFeatureType` first.
 */
export type FeatureType = LiveFeatureType | keyof typeof HOME_DEPRECATED_FEATURE_TYPES;

/**
 * `Object.hasOwn` looks at the table's own keys only. With `in`, a name such as `toString` would
 * pass, being inherited from the prototype.
 */
const isLiveFeatureType = (type: unknown): type is LiveFeatureType =>
  isString(type) && Object.hasOwn(HOME_LIVE_FEATURE_TYPES, type);

const isDeprecatedFeatureType = (
  type: unknown,
): type is keyof typeof HOME_DEPRECATED_FEATURE_TYPES =>
  isString(type) && Object.hasOwn(HOME_DEPRECATED_FEATURE_TYPES, type);

export const isFeatureType = (type: unknown): type is FeatureType =>
  isLiveFeatureType(type) || isDeprecatedFeatureType(type);

/**
 * One step is enough, since the type of the older names lets them point only to live ones.
 * `passAlong` becomes `pass_along`, and `lists` stays as it is.
 */
export const getLiveFeatureType = (type: FeatureType): LiveFeatureType =>
  isDeprecatedFeatureType(type) ? HOME_DEPRECATED_FEATURE_TYPES[type].deprecatedBy : type;

export const getIconForFeatureType = (type: LiveFeatureType): IconSource =>
  HOME_LIVE_FEATURE_TYPES[type].icon;

/** Nobody can use a feature that the app doesn't know. */
export function isContentValidForUser(type: unknown, context: ValidatorContext): boolean {
  // An older name is refused here too: `seamlessPay` gives false for everybody, so it has to be
  // turned into `mobile_pay` before the call.
  if (!isLiveFeatureType(type)) return false;
  // The annotation widens the entry to LiveFeature, because the exact type of some entries has no
  // `validator` to take out.
  const { validator = DEFAULT_VALIDATOR }: LiveFeature = HOME_LIVE_FEATURE_TYPES[type];
  return validator(context);
}
