/** Features that can be switched on and off without a release: here as they stand in Belgium by default. */
export const DEFAULT_FEATURE_FLAGS_BASE = {
  dkm: true,
  dkmAemOnboarding: false,
  dkmHomeMediaSellingBanner: true,
  dkmPromotionsOverviewWithSearchbar: false,
  pekto: true,
  pektoDeliveryCarrierType: false,
  pektoHomeDelivery: false,
  pektoPromotionCodes: false,
  pektoStories: false,
  countrySelection: true,
  qztHarvel: false,
  qztPekto: false,
  digitalReceipts: false,
  digitalReceiptsPreferences: false,
  digitalSavings: false,
  digitalWarranties: false,
  favorites: true,
  feedbackCard: false,
  foodPreferences: true,
  fueling: false,
  fuellingV1: false,
  getfeedback_button: false,
  giftCard: true,
  passAlong: true,
  integratedPartners: true,
  lists: true,
  mealplanner: false,
  mobileCharging: false,
  mobileSessionCharging: false,
  mobilityOnboarding: false,
  mobilityTransactionsHistory: false,
  multiFactorAuthentication: false,
  newNotificationsScreen: false,
  newQREnabled: false,
  newsletters: true,
  nonIntegratedPartnerShops: true,
  notificare: false,
  notificationInbox: true,
  rilo: false,
  riloAemOnboarding: false,
  partnerConsentManagement: true,
  payLimit: false,
  paymentActivationAcceleration: false,
  paymentChangeIbanAcceleration: false,
  paymentYPF: true,
  purchaseStatistics: true,
  receipts: true,
  recipes: true,
  recipesProductize: false,
  seamlessPay: false,
  stepUpAuthentication: true,
  storeAndStationFinder: true,
  tealiumContent: true,
  transversalRecipeToText: false,
  transversalSearch: true,
  usabilla: false,
  warranties: true,
  yeltoFrance: false,
  notificationSettings: true,
};

export type FeatureFlagName = keyof typeof DEFAULT_FEATURE_FLAGS_BASE;

/** In France everything else is off by default. */
const ON_IN_FRANCE: readonly string[] = [
  'countrySelection',
  'qztHarvel',
  'qztPekto',
  'stepUpAuthentication',
  'storeAndStationFinder',
  'yeltoFrance',
];

/** The same features for France, each under its name with this ending. */
export const FRANCE_SUFFIX = '_france';

export const DEFAULT_FEATURE_FLAGS_FRANCE: Record<string, boolean> = Object.fromEntries(
  Object.keys(DEFAULT_FEATURE_FLAGS_BASE).map((name) => [
    name + FRANCE_SUFFIX,
    ON_IN_FRANCE.includes(name),
  ]),
);

export const DEFAULT_FEATURE_FLAGS: Record<string, boolean> = {
  ...DEFAULT_FEATURE_FLAGS_BASE,
  ...DEFAULT_FEATURE_FLAGS_FRANCE,
};
