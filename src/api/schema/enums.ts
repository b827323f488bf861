/** The server's enumerations: the names the app uses, with their values on the wire. */

export const AemCloudNotificationType = {
  Error: 'error',
  Info: 'info',
  Warning: 'warning',
} as const;
/**
 * The type shares its name with the object, which TypeScript allows because types and values live
 * in separate namespaces, so one import serves both uses. It resolves to 'error' | 'info' |
 * 'warning'. This depends on "as const": without it the properties would widen to string and the
 * type would accept any text. The other pairs below work the same way, so a value added to an
 * object reaches its type without a second edit.
 */
export type AemCloudNotificationType =
  (typeof AemCloudNotificationType)[keyof typeof AemCloudNotificationType];

/**
 * Has the same keys as AemCloudNotificationType but capitalised values, 'Error' against 'error'.
 * The two unions share no member, so the compiler rejects one where the other is expected.
 */
export const AemNotificationMessageType = {
  Error: 'Error',
  Info: 'Info',
  Warning: 'Warning',
} as const;
export type AemNotificationMessageType =
  (typeof AemNotificationMessageType)[keyof typeof AemNotificationMessageType];

export const AgeRestrictionUnit = {
  Month: 'Month',
  Year: 'Year',
} as const;
export type AgeRestrictionUnit = (typeof AgeRestrictionUnit)[keyof typeof AgeRestrictionUnit];

/**
 * Shares just 'Alphabetically' with PektoOrderBy, so the two sort types can't stand in for each
 * other.
 */
export const AggregatedPromotionsSortOption = {
  Alphabetically: 'Alphabetically',
  BenefitPercentage: 'BenefitPercentage',
  HighestSalesRank: 'HighestSalesRank',
} as const;
export type AggregatedPromotionsSortOption =
  (typeof AggregatedPromotionsSortOption)[keyof typeof AggregatedPromotionsSortOption];

/**
 * Lactose and Milk are separate members, so a check for one doesn't cover the other. Sesameseeds
 * and Treenuts have a single capital, and a lookup must use that exact form.
 */
export const AllergenType = {
  Celery: 'Celery',
  Crustacean: 'Crustacean',
  Eggs: 'Eggs',
  Fish: 'Fish',
  Gluten: 'Gluten',
  Lactose: 'Lactose',
  Lupin: 'Lupin',
  Milk: 'Milk',
  Molluscs: 'Molluscs',
  Mustard: 'Mustard',
  Peanuts: 'Peanuts',
  Sesameseeds: 'Sesameseeds',
  Soy: 'Soy',
  Sulphites: 'Sulphites',
  Treenuts: 'Treenuts',
} as const;
export type AllergenType = (typeof AllergenType)[keyof typeof AllergenType];

/**
 * None is an ordinary non-empty string, so a null or truthiness check doesn't catch it; compare
 * with CategoryType.None. Object.values follows the order written here, which isn't strictly
 * alphabetical: HarvelButchery and HarvelMeat come before CookiesChocolateCandy.
 */
export const CategoryType = {
  Baby: 'Baby',
  BodyCarePerfumery: 'BodyCarePerfumery',
  BreadBreakfast: 'BreadBreakfast',
  Canned: 'Canned',
  ChipsSnacks: 'ChipsSnacks',
  HarvelButchery: 'HarvelButchery',
  HarvelMeat: 'HarvelMeat',
  CookiesChocolateCandy: 'CookiesChocolateCandy',
  Dairy: 'Dairy',
  DietSupplements: 'DietSupplements',
  Drinks: 'Drinks',
  DryFood: 'DryFood',
  Frozen: 'Frozen',
  Housekeeping: 'Housekeeping',
  NonFood: 'NonFood',
  None: 'None',
  Pets: 'Pets',
  PreparationsCharcuterieFishVeggie: 'PreparationsCharcuterieFishVeggie',
  Seasonal: 'Seasonal',
  VegetablesAndFruit: 'VegetablesAndFruit',
  Wine: 'Wine',
} as const;
export type CategoryType = (typeof CategoryType)[keyof typeof CategoryType];

/**
 * InUse maps to 'in_use', so a value can't be derived by lower-casing its key. A charger that is
 * in use, reserved, unavailable or unknown has its own value each time, so "not available" is four
 * cases, not one.
 */
export const ChargingAvailabilityType = {
  Available: 'available',
  InUse: 'in_use',
  Reserved: 'reserved',
  Unavailable: 'unavailable',
  Unknown: 'unknown',
} as const;
export type ChargingAvailabilityType =
  (typeof ChargingAvailabilityType)[keyof typeof ChargingAvailabilityType];

/**
 * The values are upper case except 'unknown', and the underscores don't follow one rule:
 * ComboType1 gives 'COMBO_TYPE1' while Cee_7_4 gives 'CEE_7_4'. Read the value from the object
 * rather than computing it from the key. 'unknown' is also the value of
 * ChargingAvailabilityType.Unknown, so that string alone doesn't tell which field it came from.
 */
export const ChargingConnectorType = {
  Cee_7_4: 'CEE_7_4',
  Cee_7_5: 'CEE_7_5',
  Cee_7_7: 'CEE_7_7',
  Chademo: 'CHADEMO',
  ComboType1: 'COMBO_TYPE1',
  ComboType2: 'COMBO_TYPE2',
  Iec_62196Type1: 'IEC_62196_TYPE1',
  Iec_62196Type2: 'IEC_62196_TYPE2',
  Iec_62196Type3: 'IEC_62196_TYPE3',
  Unknown: 'unknown',
} as const;
export type ChargingConnectorType =
  (typeof ChargingConnectorType)[keyof typeof ChargingConnectorType];

/**
 * Both values also occur in Unit, so this type can be passed where a Unit is expected. The reverse
 * fails to compile because Unit adds 'PieceOrKilogram'.
 */
export const PektoArticlePriceUnit = {
  Kilogram: 'Kilogram',
  Piece: 'Piece',
} as const;
export type PektoArticlePriceUnit =
  (typeof PektoArticlePriceUnit)[keyof typeof PektoArticlePriceUnit];

/**
 * The three values are also in StoreTypeV2 and StoreTypeV3, but StoreType has no 'Vinoteq', so
 * this type isn't assignable to that first one.
 */
export const PektoCheckoutOrderNonFoodOrders = {
  Cradlo: 'Cradlo',
  Wondrix: 'Wondrix',
  Vinoteq: 'Vinoteq',
} as const;
export type PektoCheckoutOrderNonFoodOrders =
  (typeof PektoCheckoutOrderNonFoodOrders)[keyof typeof PektoCheckoutOrderNonFoodOrders];

export const PektoDeliveryCarrierType = {
  CardboardBox: 'CardboardBox',
  PektoBox: 'PektoBox',
} as const;
export type PektoDeliveryCarrierType =
  (typeof PektoDeliveryCarrierType)[keyof typeof PektoDeliveryCarrierType];

/**
 * 'Amount' is also a value of PromotionLimitUnit and PektoPromotionUnit. The string has to be read
 * together with the field that holds it.
 */
export const PektoDiscountType = {
  Amount: 'Amount',
  Percentage: 'Percentage',
} as const;
export type PektoDiscountType = (typeof PektoDiscountType)[keyof typeof PektoDiscountType];

/**
 * All is a value of its own, so asking for every promotion type can be stated explicitly. The
 * values differ from those of PromotionType even where the names are close: 'FreeProduct' here,
 * 'FREE_PRODUCT' there.
 */
export const PektoFilterByPromoType = {
  All: 'All',
  FreeProduct: 'FreeProduct',
  RedPrice: 'RedPrice',
  ServiceCost: 'ServiceCost',
  Yelto: 'Yelto',
} as const;
export type PektoFilterByPromoType =
  (typeof PektoFilterByPromoType)[keyof typeof PektoFilterByPromoType];

/**
 * The direction is part of the value for the two price orders, and there is no descending
 * counterpart. This differs from SortOption, whose values name no direction.
 */
export const PektoOrderBy = {
  Alphabetically: 'Alphabetically',
  MostRelevant: 'MostRelevant',
  PriceAscending: 'PriceAscending',
  UnitPriceAscending: 'UnitPriceAscending',
} as const;
export type PektoOrderBy = (typeof PektoOrderBy)[keyof typeof PektoOrderBy];

/**
 * The names read like flags but the values are strings, so any one of them is truthy. Test with
 * equality, for example against PektoOrderStatusFilter.IsPending.
 */
export const PektoOrderStatusFilter = {
  IsAmendable: 'IsAmendable',
  IsBeingPrepared: 'IsBeingPrepared',
  IsCollected: 'IsCollected',
  IsPaymentInitiated: 'IsPaymentInitiated',
  IsPaymentProcessing: 'IsPaymentProcessing',
  IsPending: 'IsPending',
  IsReadyForCollection: 'IsReadyForCollection',
} as const;
export type PektoOrderStatusFilter =
  (typeof PektoOrderStatusFilter)[keyof typeof PektoOrderStatusFilter];

/**
 * Knows two outcomes and nothing in between. Payments that are still running have their names in
 * PektoOrderStatusFilter, as IsPaymentInitiated and IsPaymentProcessing.
 */
export const PektoPaymentStatusType = {
  Failed: 'failed',
  Success: 'success',
} as const;
export type PektoPaymentStatusType =
  (typeof PektoPaymentStatusType)[keyof typeof PektoPaymentStatusType];

/**
 * The values are upper case and those of CommerceIdV2 lower case, so the two types have no value
 * in common. Lower-casing converts some of them, 'PEKTO' to 'pekto', but not others: 'TERV' would
 * become 'terv', which CommerceIdV2 doesn't contain. Going from one to the other needs an explicit
 * table.
 */
export const CommerceId = {
  Terv: 'TERV',
  Dkm: 'DKM',
  Pekto: 'PEKTO',
  Bazr: 'BAZR',
  Petrava: 'PETRAVA',
  Crdl: 'CRDL',
  Wndx: 'WNDX',
  Rilo: 'RILO',
  Nordo: 'NORDO',
} as const;
export type CommerceId = (typeof CommerceId)[keyof typeof CommerceId];

/**
 * Dkm, Pekto, Petrava, Rilo and Nordo are keys of CommerceId as well, but with a different value
 * there. Importing the wrong object therefore still gives a defined value for these keys, and it
 * is the type that reveals the mistake.
 */
export const CommerceIdV2 = {
  Terravi: 'terravi',
  Dkm: 'dkm',
  Pekto: 'pekto',
  Zovin: 'zovin',
  Petrava: 'petrava',
  Cradlo: 'cradlo',
  Wondrix: 'wondrix',
  Rilo: 'rilo',
  Nordo: 'nordo',
} as const;
export type CommerceIdV2 = (typeof CommerceIdV2)[keyof typeof CommerceIdV2];

/**
 * Keys and values are equal apart from Petrava24, which is 'PETRAVA24' on the wire. The same name
 * is spelled 'Petrava24' in PlaceFeatureType and 'petrava24' in NewsletterCommerceId, so these
 * strings must not be compared across enumerations.
 */
export const StoreType = {
  Terravi: 'Terravi',
  Pikwell: 'Pikwell',
  Harvel: 'Harvel',
  Petrava24: 'PETRAVA24',
  Cradlo: 'Cradlo',
  Wondrix: 'Wondrix',
  Rilo: 'Rilo',
  Nordo: 'Nordo',
} as const;
export type StoreType = (typeof StoreType)[keyof typeof StoreType];

/**
 * Contains each StoreType value and adds 'PektoDeals', 'Zovin' and 'Vinoteq'. A StoreType can be
 * passed as a StoreTypeV2 without a cast; the other direction needs a check that rules out the
 * three additions.
 */
export const StoreTypeV2 = {
  Terravi: 'Terravi',
  PektoDeals: 'PektoDeals',
  Pikwell: 'Pikwell',
  Harvel: 'Harvel',
  Zovin: 'Zovin',
  Petrava24: 'PETRAVA24',
  Cradlo: 'Cradlo',
  Wondrix: 'Wondrix',
  Vinoteq: 'Vinoteq',
  Rilo: 'Rilo',
  Nordo: 'Nordo',
} as const;
export type StoreTypeV2 = (typeof StoreTypeV2)[keyof typeof StoreTypeV2];

/**
 * Widens StoreTypeV2 by 'QztPekto' and 'QztHarvel', so values flow from StoreType to V2 to V3 and
 * not back. A Record keyed by StoreTypeV3 must have entries for all thirteen values, or it doesn't
 * compile.
 */
export const StoreTypeV3 = {
  Terravi: 'Terravi',
  PektoDeals: 'PektoDeals',
  Pikwell: 'Pikwell',
  Harvel: 'Harvel',
  Zovin: 'Zovin',
  QztPekto: 'QztPekto',
  QztHarvel: 'QztHarvel',
  Petrava24: 'PETRAVA24',
  Cradlo: 'Cradlo',
  Wondrix: 'Wondrix',
  Vinoteq: 'Vinoteq',
  Rilo: 'Rilo',
  Nordo: 'Nordo',
} as const;
export type StoreTypeV3 = (typeof StoreTypeV3)[keyof typeof StoreTypeV3];

/**
 * The casing sets these apart from CommerceId: 'Terv' and 'Dkm' here, 'TERV' and 'DKM' there. A
 * direct comparison between the two is false at run time, and the compiler reports it when both
 * sides are typed.
 */
export const ShopType = {
  Terv: 'Terv',
  Dkm: 'Dkm',
} as const;
export type ShopType = (typeof ShopType)[keyof typeof ShopType];

/**
 * Tervbe, Tervlu, Reduz and Redaz are keys of PektoShopName too, where the values are upper case.
 * 'Tervbe' and 'TERVBE' don't match, so convert between the two types explicitly. The other four
 * members have no counterpart there.
 */
export const ShopNameType = {
  Tervbe: 'Tervbe',
  Tervlu: 'Tervlu',
  Reduz: 'Reduz',
  Redaz: 'Redaz',
  Mealcrate: 'Mealcrate',
  Quality: 'Quality',
  Quichora: 'Quichora',
  ThirdParty: 'ThirdParty',
} as const;
export type ShopNameType = (typeof ShopNameType)[keyof typeof ShopNameType];

/**
 * Despite the name, a value combines an ensign with a country written in full, so it can't be used
 * as a two-letter CountryCode. Both Rilo entries exist for Belgium alone, while Terravi and Harvel
 * also have Luxembourg.
 */
export const EnsignCountryCode = {
  TerraviBelgium: 'TerraviBelgium',
  TerraviLuxembourg: 'TerraviLuxembourg',
  HarvelBelgium: 'HarvelBelgium',
  HarvelLuxembourg: 'HarvelLuxembourg',
  RiloBelgium: 'RiloBelgium',
  RiloCompactBelgium: 'RiloCompactBelgium',
} as const;
export type EnsignCountryCode = (typeof EnsignCountryCode)[keyof typeof EnsignCountryCode];

/**
 * Two ensigns, two countries and three channels give the 2 x 2 x 3 = 12 members. There is none for
 * Rilo, so the Rilo entries of EnsignCountryCode can't be turned into a value of this type.
 */
export const EnsignChannel = {
  TerraviBelgiumCollectNextDay: 'TerraviBelgiumCollectNextDay',
  TerraviBelgiumHomeDelivery: 'TerraviBelgiumHomeDelivery',
  TerraviBelgiumStore: 'TerraviBelgiumStore',
  TerraviLuxembourgCollectNextDay: 'TerraviLuxembourgCollectNextDay',
  TerraviLuxembourgHomeDelivery: 'TerraviLuxembourgHomeDelivery',
  TerraviLuxembourgStore: 'TerraviLuxembourgStore',
  HarvelBelgiumCollectNextDay: 'HarvelBelgiumCollectNextDay',
  HarvelBelgiumHomeDelivery: 'HarvelBelgiumHomeDelivery',
  HarvelBelgiumStore: 'HarvelBelgiumStore',
  HarvelLuxembourgCollectNextDay: 'HarvelLuxembourgCollectNextDay',
  HarvelLuxembourgHomeDelivery: 'HarvelLuxembourgHomeDelivery',
  HarvelLuxembourgStore: 'HarvelLuxembourgStore',
} as const;
export type EnsignChannel = (typeof EnsignChannel)[keyof typeof EnsignChannel];

/**
 * The six EnsignCountryCode values are each combined with five channels, which gives 30 members,
 * plus UnknownEnsignChannel. A new ensign or country therefore means five new lines here as well
 * as one there. Match whole values rather than parts: 'TerraviBelgiumNextDayDriverHomeDelivery'
 * also ends in 'HomeDelivery', and 'NextDay' occurs in the collect channel as well as in two of
 * the home delivery ones.
 */
export const EnsignChannelV2 = {
  TerraviBelgiumCollectNextDay: 'TerraviBelgiumCollectNextDay',
  TerraviBelgiumHomeDelivery: 'TerraviBelgiumHomeDelivery',
  TerraviBelgiumNextDayDriverHomeDelivery: 'TerraviBelgiumNextDayDriverHomeDelivery',
  TerraviBelgiumNextDayHomeDelivery: 'TerraviBelgiumNextDayHomeDelivery',
  TerraviBelgiumStore: 'TerraviBelgiumStore',
  TerraviLuxembourgCollectNextDay: 'TerraviLuxembourgCollectNextDay',
  TerraviLuxembourgHomeDelivery: 'TerraviLuxembourgHomeDelivery',
  TerraviLuxembourgNextDayDriverHomeDelivery: 'TerraviLuxembourgNextDayDriverHomeDelivery',
  TerraviLuxembourgNextDayHomeDelivery: 'TerraviLuxembourgNextDayHomeDelivery',
  TerraviLuxembourgStore: 'TerraviLuxembourgStore',
  HarvelBelgiumCollectNextDay: 'HarvelBelgiumCollectNextDay',
  HarvelBelgiumHomeDelivery: 'HarvelBelgiumHomeDelivery',
  HarvelBelgiumNextDayDriverHomeDelivery: 'HarvelBelgiumNextDayDriverHomeDelivery',
  HarvelBelgiumNextDayHomeDelivery: 'HarvelBelgiumNextDayHomeDelivery',
  HarvelBelgiumStore: 'HarvelBelgiumStore',
  HarvelLuxembourgCollectNextDay: 'HarvelLuxembourgCollectNextDay',
  HarvelLuxembourgHomeDelivery: 'HarvelLuxembourgHomeDelivery',
  HarvelLuxembourgNextDayDriverHomeDelivery: 'HarvelLuxembourgNextDayDriverHomeDelivery',
  HarvelLuxembourgNextDayHomeDelivery: 'HarvelLuxembourgNextDayHomeDelivery',
  HarvelLuxembourgStore: 'HarvelLuxembourgStore',
  RiloBelgiumCollectNextDay: 'RiloBelgiumCollectNextDay',
  RiloBelgiumHomeDelivery: 'RiloBelgiumHomeDelivery',
  RiloBelgiumNextDayDriverHomeDelivery: 'RiloBelgiumNextDayDriverHomeDelivery',
  RiloBelgiumNextDayHomeDelivery: 'RiloBelgiumNextDayHomeDelivery',
  RiloBelgiumStore: 'RiloBelgiumStore',
  RiloCompactBelgiumCollectNextDay: 'RiloCompactBelgiumCollectNextDay',
  RiloCompactBelgiumHomeDelivery: 'RiloCompactBelgiumHomeDelivery',
  RiloCompactBelgiumNextDayDriverHomeDelivery: 'RiloCompactBelgiumNextDayDriverHomeDelivery',
  RiloCompactBelgiumNextDayHomeDelivery: 'RiloCompactBelgiumNextDayHomeDelivery',
  RiloCompactBelgiumStore: 'RiloCompactBelgiumStore',
  UnknownEnsignChannel: 'UnknownEnsignChannel',
} as const;
/**
 * Includes the twelve EnsignChannel values, so the older type is assignable to this one. Code that
 * splits a value into ensign and channel has to handle 'UnknownEnsignChannel' first, since it has
 * no ensign prefix.
 */
export type EnsignChannelV2 = (typeof EnsignChannelV2)[keyof typeof EnsignChannelV2];

/**
 * Lower case like CommerceIdV2, but a different set. 'terravi', 'cradlo', 'wondrix', 'rilo' and
 * 'nordo' are in both, while 'petrava24' here stands against 'petrava' there, and 'dkm', 'pekto'
 * and 'zovin' are absent. Neither type is assignable to the other.
 */
export const NewsletterCommerceId = {
  Terravi: 'terravi',
  Pikwell: 'pikwell',
  Wrenna: 'wrenna',
  Harvel: 'harvel',
  Harvelacademy: 'harvelacademy',
  Harvelgroup: 'harvelgroup',
  Petrava24: 'petrava24',
  Cradlo: 'cradlo',
  Wondrix: 'wondrix',
  Rilo: 'rilo',
  Nordo: 'nordo',
  Yelto: 'yelto',
} as const;
export type NewsletterCommerceId = (typeof NewsletterCommerceId)[keyof typeof NewsletterCommerceId];

/**
 * ListSubTypeV2 holds these three values and 'rilo', so a value of this type can be passed on as
 * V2. A V2 value must be checked for Rilo before it is used here.
 */
export const ListSubType = {
  Dkm: 'dkm',
  Favorite: 'favorite',
  Transversal: 'transversal',
} as const;
export type ListSubType = (typeof ListSubType)[keyof typeof ListSubType];

export const ListSubTypeV2 = {
  Dkm: 'dkm',
  Favorite: 'favorite',
  Rilo: 'rilo',
  Transversal: 'transversal',
} as const;
/**
 * Resolves to 'dkm' | 'favorite' | 'rilo' | 'transversal'. A switch written for ListSubType has no
 * case for 'rilo' and would let it fall through to its default.
 */
export type ListSubTypeV2 = (typeof ListSubTypeV2)[keyof typeof ListSubTypeV2];

/**
 * 'Store' is capitalised here and lower case in TelephoneType, so the two Store members aren't
 * equal.
 */
export const PlaceTypeId = {
  CollectionPoint: 'CollectionPoint',
  FuelStation: 'FuelStation',
  Store: 'Store',
} as const;
export type PlaceTypeId = (typeof PlaceTypeId)[keyof typeof PlaceTypeId];

/**
 * Most keys equal their value, but eight don't: Cng, PektoDkm, Dpd, PostNl, PowerAc, PowerDc, Seqr
 * and Ups have extra capitals on the wire, such as 'CNG' and 'PostNL'. Sorting the values as text
 * doesn't order the charging speeds: 'ChargingSpeed16kw' comes before 'ChargingSpeed5kw', because
 * '1' precedes '5'. The order written here does run 5, 16, 30.
 */
export const PlaceFeatureType = {
  AdBlue: 'AdBlue',
  BPost: 'BPost',
  BabyClothing: 'BabyClothing',
  BabyRoomsExposed: 'BabyRoomsExposed',
  Bakery: 'Bakery',
  Bancontact: 'Bancontact',
  Beer: 'Beer',
  BookStreet: 'BookStreet',
  BreadAndPastry: 'BreadAndPastry',
  BreadDispenser: 'BreadDispenser',
  Butchery: 'Butchery',
  Cng: 'CNG',
  CarteBleue: 'CarteBleue',
  Cash: 'Cash',
  Caterer: 'Caterer',
  Catering: 'Catering',
  Charcuterie: 'Charcuterie',
  ChargingSpeed5kw: 'ChargingSpeed5kw',
  ChargingSpeed16kw: 'ChargingSpeed16kw',
  ChargingSpeed30kw: 'ChargingSpeed30kw',
  ChargingSpeedFast: 'ChargingSpeedFast',
  ChargingStation: 'ChargingStation',
  ChargingStationBis: 'ChargingStationBis',
  Cheese: 'Cheese',
  ClickAndCollect: 'ClickAndCollect',
  ClothingRepairService: 'ClothingRepairService',
  PektoTerravi: 'PektoTerravi',
  PektoDkm: 'PektoDKM',
  Pikwell: 'Pikwell',
  BazariCollectionPointTasteTesting: 'BazariCollectionPointTasteTesting',
  CompanyParkingLocation: 'CompanyParkingLocation',
  ConnectionCableChaDemo: 'ConnectionCableChaDemo',
  ConnectionCableComboCcsEu: 'ConnectionCableComboCcsEu',
  ConnectionCableTesla: 'ConnectionCableTesla',
  ConnectionCableType2: 'ConnectionCableType2',
  CustomDishes: 'CustomDishes',
  Dpd: 'DPD',
  Petrava24: 'Petrava24',
  Diesel: 'Diesel',
  DiningArea: 'DiningArea',
  CradloCorner: 'CradloCorner',
  DryCleaning: 'DryCleaning',
  Ecocheques: 'Ecocheques',
  Euro95: 'Euro95',
  Euro98: 'Euro98',
  Fish: 'Fish',
  FruitsAndVegetables: 'FruitsAndVegetables',
  FuelingStation: 'FuelingStation',
  GiftBaskets: 'GiftBaskets',
  GiftCards: 'GiftCards',
  HomeDelivery: 'HomeDelivery',
  Hydrogen: 'Hydrogen',
  InRenovation: 'InRenovation',
  LargePackagingRange: 'LargePackagingRange',
  LaundryService: 'LaundryService',
  Lotto: 'Lotto',
  Maestro: 'Maestro',
  Mastercard: 'Mastercard',
  MealVouchersEdenred: 'MealVouchersEdenred',
  MealVouchersEve: 'MealVouchersEve',
  MealVouchersMonizze: 'MealVouchersMonizze',
  MealVouchersSodexo: 'MealVouchersSodexo',
  MobilePayment: 'MobilePayment',
  MondialRelay: 'MondialRelay',
  NearTerravi: 'NearTerravi',
  NearPikwell: 'NearPikwell',
  NearHarvelStore: 'NearHarvelStore',
  NearCradlo: 'NearCradlo',
  NearWondrixStore: 'NearWondrixStore',
  NearRiloStore: 'NearRiloStore',
  PaymentByApp: 'PaymentByApp',
  PaymentByPetravaCard: 'PaymentByPetravaCard',
  PaymentByRfid: 'PaymentByRfid',
  PhotoBooth: 'PhotoBooth',
  PlannedForRenovation: 'PlannedForRenovation',
  PostNl: 'PostNL',
  Power22kw: 'Power22kw',
  Power50kw: 'Power50kw',
  PowerAc: 'PowerAC',
  PowerDc: 'PowerDC',
  PublicLocation: 'PublicLocation',
  RefrigeratedFreshMeat: 'RefrigeratedFreshMeat',
  Seqr: 'SEQR',
  ShoeRepairService: 'ShoeRepairService',
  ShopParkingLocation: 'ShopParkingLocation',
  Surprisecheques: 'Surprisecheques',
  TeaRoom: 'TeaRoom',
  ThematicReservations: 'ThematicReservations',
  TireInflationSystem: 'TireInflationSystem',
  TraditionalButchery: 'TraditionalButchery',
  Ups: 'UPS',
  VPayAndMaestro: 'VPayAndMaestro',
  Visa: 'Visa',
  Wine: 'Wine',
  YeltoAvailable: 'YeltoAvailable',
} as const;
/**
 * The union is made of values, not keys. A feature received as 'CNG' has this type, yet
 * PlaceFeatureType['CNG'] is undefined because the key is Cng. To test whether a string is a known
 * feature, search Object.values instead of indexing the object.
 */
export type PlaceFeatureType = (typeof PlaceFeatureType)[keyof typeof PlaceFeatureType];

/**
 * Both values are strings, not booleans, so a chosen filter is truthy whichever it is. Leaving the
 * filter out has to be expressed by the absence of a value, since there is no member for it.
 */
export const PlaceOpenFilter = {
  IsOpenNow: 'IsOpenNow',
  IsOpenSunday: 'IsOpenSunday',
} as const;
export type PlaceOpenFilter = (typeof PlaceOpenFilter)[keyof typeof PlaceOpenFilter];

/**
 * UrgentWarning is separate from Warning, so a test for Warning alone misses the urgent ones.
 * 'ThematicReservation' is singular here, while PlaceFeatureType has 'ThematicReservations'; the
 * two strings aren't equal.
 */
export const MessageType = {
  Accessibility: 'Accessibility',
  Assortment: 'Assortment',
  Facebook: 'Facebook',
  General: 'General',
  Reservation: 'Reservation',
  TemporaryClosure: 'TemporaryClosure',
  ThematicReservation: 'ThematicReservation',
  UrgentWarning: 'UrgentWarning',
  Warning: 'Warning',
  Website: 'Website',
} as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

/**
 * Not related to PhoneType further down: this one has 'butcher' and 'store', that one 'fixed' and
 * 'mobile', with no value in common.
 */
export const TelephoneType = {
  Butcher: 'butcher',
  Store: 'store',
} as const;
export type TelephoneType = (typeof TelephoneType)[keyof typeof TelephoneType];

/**
 * 'Pack', 'Person' and 'Piece' are also in MeasurementUnit, but 'Weight' isn't, so an OrderUnit
 * can't be passed there until Weight has been ruled out.
 */
export const OrderUnit = {
  Pack: 'Pack',
  Person: 'Person',
  Piece: 'Piece',
  Weight: 'Weight',
} as const;
export type OrderUnit = (typeof OrderUnit)[keyof typeof OrderUnit];

/**
 * PieceOrKilogram is a third value, not a combination of the other two. A condition that treats
 * everything except Piece as Kilogram would put it on the kilogram side.
 */
export const Unit = {
  Kilogram: 'Kilogram',
  Piece: 'Piece',
  PieceOrKilogram: 'PieceOrKilogram',
} as const;
export type Unit = (typeof Unit)[keyof typeof Unit];

/**
 * Units are spelled differently from one enumeration to the next: a kilogram is 'Kilogram' here,
 * 'Kg' in ReceiptProductUnit and 'KG' in EnergyTransactionUnitType. Litres differ in the same way,
 * 'Liter' here and 'LITER' there. Labels keyed by one type can't be looked up with a value of
 * another.
 */
export const MeasurementUnit = {
  Dose: 'Dose',
  Kilogram: 'Kilogram',
  Liter: 'Liter',
  Meter: 'Meter',
  Pack: 'Pack',
  Person: 'Person',
  Piece: 'Piece',
  Stucks: 'Stucks',
} as const;
export type MeasurementUnit = (typeof MeasurementUnit)[keyof typeof MeasurementUnit];

/**
 * 'Piece' matches Unit and MeasurementUnit but 'Kg' doesn't, so comparing a receipt's unit with
 * theirs works for pieces and fails for weight.
 */
export const ReceiptProductUnit = {
  Kg: 'Kg',
  Piece: 'Piece',
} as const;
export type ReceiptProductUnit = (typeof ReceiptProductUnit)[keyof typeof ReceiptProductUnit];

export const CurrencyType = {
  Eur: 'EUR',
} as const;
/**
 * With one member the type is the single literal 'EUR'. A second currency would turn it into a
 * union, and the compiler would then point at code that accepts nothing but 'EUR'.
 */
export type CurrencyType = (typeof CurrencyType)[keyof typeof CurrencyType];

/**
 * FlatDiscount, PercentualDiscount and ProgressivePercentualDiscount are independent values, so a
 * check for 'PERCENTUAL_DISCOUNT' leaves the progressive kind out. The same goes for the two cost
 * promotions: home delivery and service cost have to be tested one by one.
 */
export const PromotionType = {
  CustomPromo: 'CUSTOM_PROMO',
  FlatDiscount: 'FLAT_DISCOUNT',
  FreeHomeDeliveryCost: 'FREE_HOME_DELIVERY_COST',
  FreeProduct: 'FREE_PRODUCT',
  FreeServiceCost: 'FREE_SERVICE_COST',
  PercentualDiscount: 'PERCENTUAL_DISCOUNT',
  ProgressivePercentualDiscount: 'PROGRESSIVE_PERCENTUAL_DISCOUNT',
} as const;
export type PromotionType = (typeof PromotionType)[keyof typeof PromotionType];

/**
 * Close to PektoPromotionUnit but not interchangeable: 'Amount' and 'Weight' are in both, while
 * this type has 'Unit' where the other has 'Piece'. The member Unit is just a string here and has
 * no link to the Unit object above.
 */
export const PromotionLimitUnit = {
  Amount: 'Amount',
  Unit: 'Unit',
  Weight: 'Weight',
} as const;
export type PromotionLimitUnit = (typeof PromotionLimitUnit)[keyof typeof PromotionLimitUnit];

/**
 * The values are single letters, so comparing them as text follows the alphabet: 'A' < 'B' is
 * true. NutriScore has the same five letters, which makes the two types identical to the compiler.
 */
export const EcoScore = {
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
} as const;
export type EcoScore = (typeof EcoScore)[keyof typeof EcoScore];

/**
 * 'Packaging' is also a value of EcoScoreL2Title, so a title alone doesn't show which of the two
 * it belongs to. Keep the type or the level with it when both are put in one list or translation
 * table.
 */
export const EcoScoreL1Title = {
  BonusMalus: 'BonusMalus',
  Endangered: 'Endangered',
  IngredientCradle: 'IngredientCradle',
  IngredientTransport: 'IngredientTransport',
  Labels: 'Labels',
  LifecycleAnalysis: 'LifecycleAnalysis',
  Packaging: 'Packaging',
} as const;
export type EcoScoreL1Title = (typeof EcoScoreL1Title)[keyof typeof EcoScoreL1Title];

/**
 * Apart from 'Packaging' it shares nothing with EcoScoreL1Title; 'Transportation' here and
 * 'IngredientTransport' there are different values.
 */
export const EcoScoreL2Title = {
  Agriculture: 'Agriculture',
  Consumption: 'Consumption',
  Distribution: 'Distribution',
  Packaging: 'Packaging',
  Processing: 'Processing',
  Transportation: 'Transportation',
} as const;
export type EcoScoreL2Title = (typeof EcoScoreL2Title)[keyof typeof EcoScoreL2Title];

/**
 * TypeScript compares unions by content, so a NutriScore passed where an EcoScore is expected
 * compiles without complaint. Mixing up the two scores has to be prevented by naming and tests.
 */
export const NutriScore = {
  A: 'A',
  B: 'B',
  C: 'C',
  D: 'D',
  E: 'E',
} as const;
export type NutriScore = (typeof NutriScore)[keyof typeof NutriScore];

/**
 * The two halal members both state their position on vinegar, and there is no plain halal value.
 * For alcohol there is a plain AlcoholFree next to the one that allows vinegar, so the two groups
 * can't be handled by one naming rule.
 */
export const LifestyleType = {
  AlcoholFree: 'AlcoholFree',
  AlcoholFreeVinegarAllowed: 'AlcoholFreeVinegarAllowed',
  HalalVinegarAllowed: 'HalalVinegarAllowed',
  HalalVinegarFree: 'HalalVinegarFree',
  Vegan: 'Vegan',
  Vegetarian: 'Vegetarian',
} as const;
export type LifestyleType = (typeof LifestyleType)[keyof typeof LifestyleType];

/**
 * EcoScore and NutriScore are sort keys here, with the values 'EcoScore' and 'NutriScore'. They
 * have nothing to do with the grades 'A' to 'E' held by the objects of those names.
 */
export const SortOption = {
  BasicPrice: 'BasicPrice',
  Category: 'Category',
  EcoScore: 'EcoScore',
  MeasurementUnitPrice: 'MeasurementUnitPrice',
  NutriScore: 'NutriScore',
  Popularity: 'Popularity',
  Relevance: 'Relevance',
  Walkroute: 'Walkroute',
} as const;
export type SortOption = (typeof SortOption)[keyof typeof SortOption];

/**
 * The keys are in mixed case and the values in capitals, so SortOrder.Asc is 'ASC'. A lower-case
 * 'asc' isn't a member.
 */
export const SortOrder = {
  Asc: 'ASC',
  Desc: 'DESC',
} as const;
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

/**
 * Holds the eight SortOption values plus 'FirstAdded' and 'LastAdded'. A general sort option is
 * accepted for favourites, but the two extra ones must be filtered out before a favourite's option
 * is used as a SortOption.
 */
export const FavoriteSortOption = {
  BasicPrice: 'BasicPrice',
  Category: 'Category',
  EcoScore: 'EcoScore',
  FirstAdded: 'FirstAdded',
  LastAdded: 'LastAdded',
  MeasurementUnitPrice: 'MeasurementUnitPrice',
  NutriScore: 'NutriScore',
  Popularity: 'Popularity',
  Relevance: 'Relevance',
  Walkroute: 'Walkroute',
} as const;
export type FavoriteSortOption = (typeof FavoriteSortOption)[keyof typeof FavoriteSortOption];

/**
 * A switch over these two values lets the compiler check that both kinds of facet are handled.
 */
export const FilterFacetType = {
  Toggle: 'Toggle',
  Value: 'Value',
} as const;
export type FilterFacetType = (typeof FilterFacetType)[keyof typeof FilterFacetType];

/**
 * None of these codes occurs in PektoWarningCodeType, so a code found in one can't be mistaken for
 * the other. Availability is reported per way of delivery, 'NOT_AVAILABLE_COLLECT' and
 * 'NOT_AVAILABLE_HD', which means a check on one says nothing about the other.
 * ErrOrderInPaymentPendingStatus keeps its prefix on the wire; the other members have none.
 */
export const PektoProcessedProductErrorType = {
  ErrOrderInPaymentPendingStatus: 'ERR_ORDER_IN_PAYMENT_PENDING_STATUS',
  InvalidBabyBoxQuantity: 'INVALID_BABY_BOX_QUANTITY',
  InvalidCatalogId: 'INVALID_CATALOG_ID',
  MissingQuantity: 'MISSING_QUANTITY',
  NotAvailableCollect: 'NOT_AVAILABLE_COLLECT',
  NotAvailableHd: 'NOT_AVAILABLE_HD',
  ProductField2Invalid: 'PRODUCT_FIELD2_INVALID',
  ProductNotAvailable: 'PRODUCT_NOT_AVAILABLE',
  ProductNotOrderable: 'PRODUCT_NOT_ORDERABLE',
  UnavailableTervHanoverWindow: 'UNAVAILABLE_TERV_HANOVER_WINDOW',
  UnavailableDkmHandoverWindow: 'UNAVAILABLE_DKM_HANDOVER_WINDOW',
} as const;
export type PektoProcessedProductErrorType =
  (typeof PektoProcessedProductErrorType)[keyof typeof PektoProcessedProductErrorType];

/**
 * The order limit has one code for collecting and one for home delivery, so both are needed to
 * recognise that limit in general. Home delivery is written out here as 'HOME_DELIVERY', whereas
 * PektoProcessedProductErrorType shortens it to 'HD'.
 */
export const PektoWarningCodeType = {
  CartMaxQuantityExceeded: 'CART_MAX_QUANTITY_EXCEEDED',
  CheckoutMissingPortDate: 'CHECKOUT_MISSING_PORT_DATE',
  CheckoutMissingServiceId: 'CHECKOUT_MISSING_SERVICE_ID',
  CheckoutMissingTotalServiceFee: 'CHECKOUT_MISSING_TOTAL_SERVICE_FEE',
  FinderException: 'FINDER_EXCEPTION',
  OrderLimitsExceededCollect: 'ORDER_LIMITS_EXCEEDED_COLLECT',
  OrderLimitsExceededHomeDelivery: 'ORDER_LIMITS_EXCEEDED_HOME_DELIVERY',
} as const;
export type PektoWarningCodeType = (typeof PektoWarningCodeType)[keyof typeof PektoWarningCodeType];

/**
 * Deliverycost and Servicecost are single words in the key and carry no underscore in the value.
 * They therefore don't match 'FREE_HOME_DELIVERY_COST' or 'FREE_SERVICE_COST' from PromotionType.
 */
export const PektoPromotionCodeType = {
  Deliverycost: 'DELIVERYCOST',
  Gadget: 'GADGET',
  Product: 'PRODUCT',
  Servicecost: 'SERVICECOST',
} as const;
export type PektoPromotionCodeType =
  (typeof PektoPromotionCodeType)[keyof typeof PektoPromotionCodeType];

/**
 * Shares 'Amount' and 'Weight' with PromotionLimitUnit, so code tried with just those two appears
 * to work for both types and fails on 'Piece' or 'Unit'.
 */
export const PektoPromotionUnit = {
  Amount: 'Amount',
  Piece: 'Piece',
  Weight: 'Weight',
} as const;
export type PektoPromotionUnit = (typeof PektoPromotionUnit)[keyof typeof PektoPromotionUnit];

/**
 * These four values are also in PektoShopInBasket, so a shop name can be assigned to a basket's
 * shop directly.
 */
export const PektoShopName = {
  Tervbe: 'TERVBE',
  Tervlu: 'TERVLU',
  Reduz: 'REDUZ',
  Redaz: 'REDAZ',
} as const;
export type PektoShopName = (typeof PektoShopName)[keyof typeof PektoShopName];

/**
 * Mixed isn't the name of a shop, and it is the one value that PektoShopName lacks. Once it has
 * been excluded with a comparison, TypeScript narrows the rest to PektoShopName and no cast is
 * needed.
 */
export const PektoShopInBasket = {
  Tervbe: 'TERVBE',
  Tervlu: 'TERVLU',
  Reduz: 'REDUZ',
  Redaz: 'REDAZ',
  Mixed: 'MIXED',
} as const;
export type PektoShopInBasket = (typeof PektoShopInBasket)[keyof typeof PektoShopInBasket];

/**
 * HomeDeliveryDriver is a value beside HomeDelivery, not a variant of it. Code meant for home
 * delivery in general has to test both, since an equality check on 'HomeDelivery' is false for
 * 'HomeDeliveryDriver'.
 */
export const ServiceType = {
  Collect: 'Collect',
  HomeDelivery: 'HomeDelivery',
  HomeDeliveryDriver: 'HomeDeliveryDriver',
} as const;
export type ServiceType = (typeof ServiceType)[keyof typeof ServiceType];

/**
 * FirstLevel comes before GroundLevel in the alphabet, so the position in the object isn't a floor
 * number.
 */
export const DeliveryFloorLevel = {
  FirstLevel: 'FIRST_LEVEL',
  GroundLevel: 'GROUND_LEVEL',
} as const;
export type DeliveryFloorLevel = (typeof DeliveryFloorLevel)[keyof typeof DeliveryFloorLevel];

export const ContactNickName = {
  Alternative: 'Alternative',
  Yelto: 'Yelto',
} as const;
export type ContactNickName = (typeof ContactNickName)[keyof typeof ContactNickName];

/**
 * Compare the whole value: 'ELIGIBLEFORHOMEDELIVERY' is contained in all three, including
 * 'NOTELIGIBLEFORHOMEDELIVERY', so a search for that text would also match the negative case. The
 * words are run together in the keys as well, with a single capital at the start.
 */
export const HomeDeliveryBannerTypes = {
  Eligibleforhomedelivery: 'ELIGIBLEFORHOMEDELIVERY',
  Eligibleforhomedeliverydrivers: 'ELIGIBLEFORHOMEDELIVERYDRIVERS',
  Noteligibleforhomedelivery: 'NOTELIGIBLEFORHOMEDELIVERY',
} as const;
export type HomeDeliveryBannerTypes =
  (typeof HomeDeliveryBannerTypes)[keyof typeof HomeDeliveryBannerTypes];

/**
 * Cta is sent as 'CTA' while the others start in lower case. Image and MultiImages are separate
 * types, so a block with several pictures isn't matched by a check for 'image'.
 */
export const LadingPageItemTypes = {
  Cta: 'CTA',
  Image: 'image',
  MultiImages: 'multiImages',
  Products: 'products',
  Recipes: 'recipes',
  Text: 'text',
} as const;
export type LadingPageItemTypes = (typeof LadingPageItemTypes)[keyof typeof LadingPageItemTypes];

export const MarketingListType = {
  Babybox: 'BABYBOX',
  Merchandiser: 'MERCHANDISER',
} as const;
export type MarketingListType = (typeof MarketingListType)[keyof typeof MarketingListType];

/**
 * Two ways of writing values meet here: BbCampaign becomes 'BB_CAMPAIGN', but the F members have
 * the same key and value, underscore included. Sorting as text doesn't keep the order written
 * here, since 'F12' comes before 'F1_3': the third character '2' precedes '_'.
 */
export const MemberSegment = {
  BbCampaign: 'BB_CAMPAIGN',
  BbVoucher: 'BB_VOUCHER',
  F0: 'F0',
  F1_3: 'F1_3',
  F4_7: 'F4_7',
  F8_11: 'F8_11',
  F12: 'F12',
} as const;
export type MemberSegment = (typeof MemberSegment)[keyof typeof MemberSegment];

/**
 * The values are in camel case. 'pektoTerravi' and 'pektoDkm' differ from 'PektoTerravi' and
 * 'PektoDKM' in PlaceFeatureType, so a warehouse can't be matched to a place feature by its
 * string.
 */
export const Warehouse = {
  Dkm: 'dkm',
  PektoTerravi: 'pektoTerravi',
  PektoDkm: 'pektoDkm',
  Rilo: 'rilo',
  Nordo: 'nordo',
} as const;
export type Warehouse = (typeof Warehouse)[keyof typeof Warehouse];

/**
 * The underscore follows the capital inside the key: CarboHydrates gives 'CARBO_HYDRATES'. Fat and
 * SaturatedFats are separate entries, so a lookup of one doesn't return the other.
 */
export const RecipeNutritionType = {
  CarboHydrates: 'CARBO_HYDRATES',
  Energy: 'ENERGY',
  Fat: 'FAT',
  Fibres: 'FIBRES',
  Proteins: 'PROTEINS',
  Salts: 'SALTS',
  SaturatedFats: 'SATURATED_FATS',
  Sugar: 'SUGAR',
} as const;
export type RecipeNutritionType = (typeof RecipeNutritionType)[keyof typeof RecipeNutritionType];

export const RecipeTipType = {
  Beverages: 'BEVERAGES',
  Cooking: 'COOKING',
} as const;
export type RecipeTipType = (typeof RecipeTipType)[keyof typeof RecipeTipType];

/**
 * Lower case here, upper case in CommunicationLanguage, so 'fr' and 'FR' need an explicit
 * conversion. Calling toUpperCase gives a plain string, which the compiler doesn't accept as the
 * other type.
 */
export const LanguageType = {
  En: 'en',
  Fr: 'fr',
  Nl: 'nl',
} as const;
export type LanguageType = (typeof LanguageType)[keyof typeof LanguageType];

/**
 * There is no English member, so LanguageType.En has no counterpart and a conversion must decide
 * what to use for it. Both values are also in CountryCode, as 'FR' and 'NL', which means the
 * compiler accepts a communication language where a country is expected.
 */
export const CommunicationLanguage = {
  Fr: 'FR',
  Nl: 'NL',
} as const;
export type CommunicationLanguage =
  (typeof CommunicationLanguage)[keyof typeof CommunicationLanguage];

export const GenderCode = {
  F: 'F',
  M: 'M',
} as const;
export type GenderCode = (typeof GenderCode)[keyof typeof GenderCode];

export const PhoneType = {
  Fixed: 'fixed',
  Mobile: 'mobile',
} as const;
export type PhoneType = (typeof PhoneType)[keyof typeof PhoneType];

/**
 * The members are in alphabetical order, not in the order of a process, so don't compare positions
 * to find out how far a verification has come.
 */
export const EmailVerificationStatus = {
  Confirmed: 'confirmed',
  Created: 'created',
  Pending: 'pending',
} as const;
export type EmailVerificationStatus =
  (typeof EmailVerificationStatus)[keyof typeof EmailVerificationStatus];

/**
 * ChangeRequest is 'change_request' with an underscore, unlike the camel case of values such as
 * 'inProgress' in RightOfAccessProgress.
 */
export const EmailVerificationType = {
  ChangeRequest: 'change_request',
  Login: 'login',
} as const;
export type EmailVerificationType =
  (typeof EmailVerificationType)[keyof typeof EmailVerificationType];

export const CommunicationChannelType = {
  Email: 'EMAIL',
  Post: 'POST',
} as const;
export type CommunicationChannelType =
  (typeof CommunicationChannelType)[keyof typeof CommunicationChannelType];

/**
 * Has the same two values as CustomerPreferenceCategory, so the types are interchangeable for the
 * compiler even though the objects are separate.
 */
export const CommunicationPreferenceCategory = {
  Dkm: 'DKM',
  Yelto: 'YELTO',
} as const;
export type CommunicationPreferenceCategory =
  (typeof CommunicationPreferenceCategory)[keyof typeof CommunicationPreferenceCategory];

/**
 * Matches CustomerPreferenceType member for member. The objects aren't linked: a value added here
 * and not there makes this type too wide to be passed as the other one, while the opposite
 * direction still compiles.
 */
export const CommunicationPreferenceType = {
  ActionsPromotions: 'ACTIONS_PROMOTIONS',
  AppInfo: 'APP_INFO',
  InfoPartners: 'INFO_PARTNERS',
  ProfileUpdates: 'PROFILE_UPDATES',
  ShopInfo: 'SHOP_INFO',
  Vouchers: 'VOUCHERS',
} as const;
export type CommunicationPreferenceType =
  (typeof CommunicationPreferenceType)[keyof typeof CommunicationPreferenceType];

/**
 * Four states, so this can't be reduced to a yes or no without choosing. NotSubscribed and OptOut
 * are different values, and a check that excludes just OptOut lets NotSubscribed and Purchase
 * through along with OptIn.
 */
export const CommunicationSubscriptionType = {
  NotSubscribed: 'NotSubscribed',
  OptIn: 'OptIn',
  OptOut: 'OptOut',
  Purchase: 'Purchase',
} as const;
export type CommunicationSubscriptionType =
  (typeof CommunicationSubscriptionType)[keyof typeof CommunicationSubscriptionType];

export const CustomerPreferenceCategory = {
  Dkm: 'DKM',
  Yelto: 'YELTO',
} as const;
export type CustomerPreferenceCategory =
  (typeof CustomerPreferenceCategory)[keyof typeof CustomerPreferenceCategory];

/**
 * A separate object from CommunicationPreferenceType with equal contents. Values can be passed
 * between the two without a cast as long as both lists stay the same.
 */
export const CustomerPreferenceType = {
  ActionsPromotions: 'ACTIONS_PROMOTIONS',
  AppInfo: 'APP_INFO',
  InfoPartners: 'INFO_PARTNERS',
  ProfileUpdates: 'PROFILE_UPDATES',
  ShopInfo: 'SHOP_INFO',
  Vouchers: 'VOUCHERS',
} as const;
export type CustomerPreferenceType =
  (typeof CustomerPreferenceType)[keyof typeof CustomerPreferenceType];

/**
 * The name is plural, but a variable of this type holds one set. 'all' is a value in its own
 * right, so code that looks for a particular set, such as 'lifestyle', must decide whether 'all'
 * counts too.
 */
export const PreferenceSets = {
  All: 'all',
  DigitalReceipts: 'digitalReceipts',
  DigitalWarranties: 'digitalWarranties',
  Lifestyle: 'lifestyle',
  Notifications: 'notifications',
} as const;
export type PreferenceSets = (typeof PreferenceSets)[keyof typeof PreferenceSets];

/**
 * A variable of this type holds a single category; a visitor's full choice needs an array of them
 * or a Record with the five categories as keys.
 */
export const CookieConsentCategories = {
  Functional: 'Functional',
  Necessary: 'Necessary',
  Performance: 'Performance',
  Social: 'Social',
  Targeting: 'Targeting',
} as const;
export type CookieConsentCategories =
  (typeof CookieConsentCategories)[keyof typeof CookieConsentCategories];

/**
 * Aborted and Expired are both ends without a result and have separate values, so waiting for
 * Ready alone would never finish in those cases.
 */
export const RightOfAccessProgress = {
  Aborted: 'aborted',
  Expired: 'expired',
  Idle: 'idle',
  InProgress: 'inProgress',
  Ready: 'ready',
} as const;
export type RightOfAccessProgress =
  (typeof RightOfAccessProgress)[keyof typeof RightOfAccessProgress];

/**
 * Plural and capitalised, in contrast to UserInboxItemExtraType: 'GiftCards' and 'Receipts' here,
 * 'giftcard' and 'receipt' there. One can't be derived from the other by changing case alone.
 */
export const InboxMessageCategory = {
  Default: 'Default',
  GiftCards: 'GiftCards',
  PurchaseStatistics: 'PurchaseStatistics',
  Receipts: 'Receipts',
  ShoppingLists: 'ShoppingLists',
  Warranties: 'Warranties',
} as const;
export type InboxMessageCategory = (typeof InboxMessageCategory)[keyof typeof InboxMessageCategory];

/**
 * Giftcard has one capital, unlike GiftCards in InboxMessageCategory, and the value is 'giftcard'.
 * The types share no value, so mixing them up shows at compile time.
 */
export const UserInboxItemExtraType = {
  Dkm: 'dkm',
  Pekto: 'pekto',
  Giftcard: 'giftcard',
  Receipt: 'receipt',
  Yelto: 'yelto',
} as const;
export type UserInboxItemExtraType =
  (typeof UserInboxItemExtraType)[keyof typeof UserInboxItemExtraType];

/**
 * Blocking and unblocking, and transferring and accepting a transfer, are separate actions. Other
 * is a value like the rest and doesn't absorb unfamiliar strings: a new action from the server
 * equals none of these, so a switch still needs a default.
 */
export const GiftCardAction = {
  BudgetAdded: 'budgetAdded',
  BudgetUsed: 'budgetUsed',
  CardBlocked: 'cardBlocked',
  CardUnblocked: 'cardUnblocked',
  Other: 'other',
  TransferAccepted: 'transferAccepted',
  Transferring: 'transferring',
} as const;
export type GiftCardAction = (typeof GiftCardAction)[keyof typeof GiftCardAction];

/**
 * ExpiresSoon is a status beside Valid, so a card that is about to expire doesn't equal 'VALID'.
 * Code that asks whether a card hasn't expired yet has to consider both.
 */
export const GiftCardStatus = {
  Blocked: 'BLOCKED',
  Expired: 'EXPIRED',
  ExpiresSoon: 'EXPIRES_SOON',
  Used: 'USED',
  Valid: 'VALID',
} as const;
export type GiftCardStatus = (typeof GiftCardStatus)[keyof typeof GiftCardStatus];

/**
 * 'USED' is also a value of GiftCardStatus, where it describes a card rather than a transaction.
 * The compiler lets that one literal pass for either type. None of the GiftCardAction values
 * occurs here; the nearest, 'budgetUsed', is a different string.
 */
export const GiftCardTransactionAction = {
  Received: 'RECEIVED',
  TopUp: 'TOP_UP',
  Used: 'USED',
} as const;
export type GiftCardTransactionAction =
  (typeof GiftCardTransactionAction)[keyof typeof GiftCardTransactionAction];

/**
 * ActiveElsewhere is neither Active nor NotActive. A test for "not Active" includes it, while a
 * test for NotActive leaves it out, so choose between the two on purpose.
 */
export const SeamlessPayActivationStatus = {
  Active: 'active',
  ActiveElsewhere: 'activeElsewhere',
  NotActive: 'notActive',
} as const;
export type SeamlessPayActivationStatus =
  (typeof SeamlessPayActivationStatus)[keyof typeof SeamlessPayActivationStatus];

/**
 * Cancelling and timing out each have two values, by who cancelled and by which step timed out,
 * and there is no general one. A check for either outcome must name both. Approved and Authorized
 * are different states as well, each with its own timeout: 'approvalTimeout' and
 * 'authorizationTimeout'.
 */
export const SeamlessPayTransactionStatus = {
  ApprovalTimeout: 'approvalTimeout',
  Approved: 'approved',
  AuthorizationTimeout: 'authorizationTimeout',
  Authorized: 'authorized',
  CancelledByHarvelGroup: 'cancelledByHarvelGroup',
  CancelledByUser: 'cancelledByUser',
  Created: 'created',
  Pending: 'pending',
  Processing: 'processing',
  Rejected: 'rejected',
} as const;
export type SeamlessPayTransactionStatus =
  (typeof SeamlessPayTransactionStatus)[keyof typeof SeamlessPayTransactionStatus];

/**
 * Six of the nine values begin with 'pending', and comparing with Pending matches just the plain
 * one. The IBAN change and the plain pending state also have a separate NonOwner value, so a
 * screen for either has to handle two strings.
 */
export const PaymentFunctionActivationStatus = {
  Active: 'active',
  NotSet: 'notSet',
  Pending: 'pending',
  PendingCancel: 'pendingCancel',
  PendingIbanChange: 'pendingIbanChange',
  PendingIbanChangeNonOwner: 'pendingIbanChangeNonOwner',
  PendingNonOwner: 'pendingNonOwner',
  PendingResendPin: 'pendingResendPin',
  TemporarilyBlocked: 'temporarilyBlocked',
} as const;
export type PaymentFunctionActivationStatus =
  (typeof PaymentFunctionActivationStatus)[keyof typeof PaymentFunctionActivationStatus];

/**
 * 'temporarilyBlocked' is also in PaymentFunctionActivationStatus and is the one value the two
 * have in common. The others describe an action under way, such as 'changingIban', where that type
 * has 'pendingIbanChange'.
 */
export const ProgressReason = {
  Activating: 'activating',
  ChangingIban: 'changingIban',
  Deactivating: 'deactivating',
  ResettingPin: 'resettingPin',
  TemporarilyBlocked: 'temporarilyBlocked',
} as const;
export type ProgressReason = (typeof ProgressReason)[keyof typeof ProgressReason];

/**
 * The alphabet puts Low before Safe before Zero, so the position doesn't rank the balance. 'ZERO'
 * is a non-empty string and thus truthy, unlike the number 0.
 */
export const MandateBalanceStatus = {
  Low: 'LOW',
  Safe: 'SAFE',
  Zero: 'ZERO',
} as const;
export type MandateBalanceStatus = (typeof MandateBalanceStatus)[keyof typeof MandateBalanceStatus];

/**
 * A refusal can arrive as 'rejected' or as one of three values that say who refused. Testing
 * Rejected alone misses those three. RejectedByInvitee and RejectedByInviter differ in their last
 * letters only, so take care when choosing from completion.
 */
export const EMandatePendingInvitationStatus = {
  Accepted: 'accepted',
  Pending: 'pending',
  Rejected: 'rejected',
  RejectedByInvitee: 'rejectedByInvitee',
  RejectedByInviter: 'rejectedByInviter',
  RejectedBySystem: 'rejectedBySystem',
} as const;
export type EMandatePendingInvitationStatus =
  (typeof EMandatePendingInvitationStatus)[keyof typeof EMandatePendingInvitationStatus];

/**
 * Both values are also in PaymentAccountOwnerStatus, so an Ownership can be passed there directly.
 */
export const Ownership = {
  NonOwner: 'nonOwner',
  Owner: 'owner',
} as const;
export type Ownership = (typeof Ownership)[keyof typeof Ownership];

/**
 * Adds NoAccount to the two Ownership values. "Not Owner" therefore covers two situations, a
 * non-owner and no account at all; check NoAccount first if they need different handling.
 */
export const PaymentAccountOwnerStatus = {
  NoAccount: 'noAccount',
  NonOwner: 'nonOwner',
  Owner: 'owner',
} as const;
export type PaymentAccountOwnerStatus =
  (typeof PaymentAccountOwnerStatus)[keyof typeof PaymentAccountOwnerStatus];

/**
 * Not the same strings as EnergyTransactionType: 'CHARGE' and 'FUEL' here, 'CHARGING' and
 * 'FUELING' there. Linking a transaction to its energy type takes a mapping with two entries.
 */
export const EnergyType = {
  Charge: 'CHARGE',
  Fuel: 'FUEL',
} as const;
export type EnergyType = (typeof EnergyType)[keyof typeof EnergyType];

export const EnergyTransactionType = {
  Charging: 'CHARGING',
  Fueling: 'FUELING',
} as const;
export type EnergyTransactionType =
  (typeof EnergyTransactionType)[keyof typeof EnergyTransactionType];

/**
 * Shares no value with FuellingTransactionStatus. The end of a transaction is 'Completed' here and
 * 'FINISHED' there, and even the cancelled state differs by case, 'Canceled' against 'CANCELED',
 * so upper-casing would convert that one and not the others.
 */
export const EnergyTransactionStatus = {
  Canceled: 'Canceled',
  Completed: 'Completed',
  InProgress: 'InProgress',
  ReadyToStart: 'ReadyToStart',
} as const;
export type EnergyTransactionStatus =
  (typeof EnergyTransactionStatus)[keyof typeof EnergyTransactionStatus];

/**
 * Contains both FuelProductUnitType values and adds 'KWH'. A fuel unit can be used as a
 * transaction unit, but a transaction unit has to be checked for Kwh before it is treated as a
 * fuel unit.
 */
export const EnergyTransactionUnitType = {
  Kg: 'KG',
  Kwh: 'KWH',
  Liter: 'LITER',
} as const;
export type EnergyTransactionUnitType =
  (typeof EnergyTransactionUnitType)[keyof typeof EnergyTransactionUnitType];

/**
 * Unknown is a status of its own and is neither an end state nor a running one by name, so a loop
 * that waits for Finished or Canceled must decide what to do with it.
 */
export const FuellingTransactionStatus = {
  Canceled: 'CANCELED',
  Created: 'CREATED',
  Finished: 'FINISHED',
  Ready: 'READY',
  Started: 'STARTED',
  Unknown: 'UNKNOWN',
} as const;
export type FuellingTransactionStatus =
  (typeof FuellingTransactionStatus)[keyof typeof FuellingTransactionStatus];

export const FuelProductUnitType = {
  Kg: 'KG',
  Liter: 'LITER',
} as const;
export type FuelProductUnitType = (typeof FuelProductUnitType)[keyof typeof FuelProductUnitType];

/**
 * Six of the eight values match a PlaceFeatureType value exactly. 'Cng' doesn't, as it is 'CNG'
 * there, and 'Electricity' has no entry there. Finding places for a product by comparing the
 * strings would therefore miss those two.
 */
export const ProductCodeType = {
  AdBlue: 'AdBlue',
  Cng: 'Cng',
  Diesel: 'Diesel',
  Electricity: 'Electricity',
  Euro95: 'Euro95',
  Euro98: 'Euro98',
  Hydrogen: 'Hydrogen',
  TireInflationSystem: 'TireInflationSystem',
} as const;
export type ProductCodeType = (typeof ProductCodeType)[keyof typeof ProductCodeType];

/**
 * Busy and Closed both mean that a pump can't be chosen now, so test for Free rather than for "not
 * Closed".
 */
export const PumpStatus = {
  Busy: 'BUSY',
  Closed: 'CLOSED',
  Free: 'FREE',
} as const;
export type PumpStatus = (typeof PumpStatus)[keyof typeof PumpStatus];

/**
 * The values are 'AC' and 'DC', while the matching place features carry a prefix, 'PowerAC' and
 * 'PowerDC'.
 */
export const PowerType = {
  Ac: 'AC',
  Dc: 'DC',
} as const;
export type PowerType = (typeof PowerType)[keyof typeof PowerType];

export const PowerUnitType = {
  Kw: 'KW',
} as const;
export type PowerUnitType = (typeof PowerUnitType)[keyof typeof PowerUnitType];

/**
 * Kwh has the same value as EnergyTransactionUnitType.Kwh, so this type is assignable to that one.
 * PowerUnitType has 'KW', which is a different unit and a different string.
 */
export const PowerPerTimeUnitType = {
  Kwh: 'KWH',
} as const;
export type PowerPerTimeUnitType = (typeof PowerPerTimeUnitType)[keyof typeof PowerPerTimeUnitType];

export const TimeUnitType = {
  Hour: 'HOUR',
} as const;
export type TimeUnitType = (typeof TimeUnitType)[keyof typeof TimeUnitType];

/**
 * The values are in capitals, so a file name built straight from one ends in 'CSV' or 'PDF', not
 * in the usual lower-case extension.
 */
export const DownloadFuelHistoryFileType = {
  Csv: 'CSV',
  Pdf: 'PDF',
} as const;
export type DownloadFuelHistoryFileType =
  (typeof DownloadFuelHistoryFileType)[keyof typeof DownloadFuelHistoryFileType];

/**
 * Both values start with 'twoFactor', so a prefix test can't tell them apart; compare the whole
 * value. No member stands for a device without an enrolment.
 */
export const DeviceCertificateEnrolmentStatus = {
  TwoFactorNonSecure: 'twoFactorNonSecure',
  TwoFactorSecure: 'twoFactorSecure',
} as const;
export type DeviceCertificateEnrolmentStatus =
  (typeof DeviceCertificateEnrolmentStatus)[keyof typeof DeviceCertificateEnrolmentStatus];

/**
 * The values are two-letter ISO 3166 country codes, along with a few that aren't current official
 * ones: 'AN' and 'YU' have been withdrawn and 'XK' is user-assigned. The United Kingdom is 'GB';
 * 'UK' isn't a member. A key has just its first letter in upper case, so a code received as 'BE'
 * isn't itself a key: CountryCode.Be is 'BE', but CountryCode['BE'] is undefined.
 */
export const CountryCode = {
  Ad: 'AD',
  Ae: 'AE',
  Af: 'AF',
  Ag: 'AG',
  Ai: 'AI',
  Al: 'AL',
  Am: 'AM',
  An: 'AN',
  Ao: 'AO',
  Aq: 'AQ',
  Ar: 'AR',
  As: 'AS',
  At: 'AT',
  Au: 'AU',
  Aw: 'AW',
  Ax: 'AX',
  Az: 'AZ',
  Ba: 'BA',
  Bb: 'BB',
  Bd: 'BD',
  Be: 'BE',
  Bf: 'BF',
  Bg: 'BG',
  Bh: 'BH',
  Bi: 'BI',
  Bj: 'BJ',
  Bl: 'BL',
  Bm: 'BM',
  Bn: 'BN',
  Bo: 'BO',
  Bq: 'BQ',
  Br: 'BR',
  Bs: 'BS',
  Bt: 'BT',
  Bv: 'BV',
  Bw: 'BW',
  By: 'BY',
  Bz: 'BZ',
  Ca: 'CA',
  Cc: 'CC',
  Cd: 'CD',
  Cf: 'CF',
  Cg: 'CG',
  Ch: 'CH',
  Ci: 'CI',
  Ck: 'CK',
  Cl: 'CL',
  Cm: 'CM',
  Cn: 'CN',
  Co: 'CO',
  Cr: 'CR',
  Cu: 'CU',
  Cv: 'CV',
  Cw: 'CW',
  Cx: 'CX',
  Cy: 'CY',
  Cz: 'CZ',
  De: 'DE',
  Dj: 'DJ',
  Dk: 'DK',
  Dm: 'DM',
  Do: 'DO',
  Dz: 'DZ',
  Ec: 'EC',
  Ee: 'EE',
  Eg: 'EG',
  Eh: 'EH',
  Er: 'ER',
  Es: 'ES',
  Et: 'ET',
  Fi: 'FI',
  Fj: 'FJ',
  Fk: 'FK',
  Fm: 'FM',
  Fo: 'FO',
  Fr: 'FR',
  Ga: 'GA',
  Gb: 'GB',
  Gd: 'GD',
  Ge: 'GE',
  Gf: 'GF',
  Gg: 'GG',
  Gh: 'GH',
  Gi: 'GI',
  Gl: 'GL',
  Gm: 'GM',
  Gn: 'GN',
  Gp: 'GP',
  Gq: 'GQ',
  Gr: 'GR',
  Gs: 'GS',
  Gt: 'GT',
  Gu: 'GU',
  Gw: 'GW',
  Gy: 'GY',
  Hk: 'HK',
  Hm: 'HM',
  Hn: 'HN',
  Hr: 'HR',
  Ht: 'HT',
  Hu: 'HU',
  Id: 'ID',
  Ie: 'IE',
  Il: 'IL',
  Im: 'IM',
  In: 'IN',
  Io: 'IO',
  Iq: 'IQ',
  Ir: 'IR',
  Is: 'IS',
  It: 'IT',
  Je: 'JE',
  Jm: 'JM',
  Jo: 'JO',
  Jp: 'JP',
  Ke: 'KE',
  Kg: 'KG',
  Kh: 'KH',
  Ki: 'KI',
  Km: 'KM',
  Kn: 'KN',
  Kp: 'KP',
  Kr: 'KR',
  Kw: 'KW',
  Ky: 'KY',
  Kz: 'KZ',
  La: 'LA',
  Lb: 'LB',
  Lc: 'LC',
  Li: 'LI',
  Lk: 'LK',
  Lr: 'LR',
  Ls: 'LS',
  Lt: 'LT',
  Lu: 'LU',
  Lv: 'LV',
  Ly: 'LY',
  Ma: 'MA',
  Mc: 'MC',
  Md: 'MD',
  Me: 'ME',
  Mf: 'MF',
  Mg: 'MG',
  Mh: 'MH',
  Mk: 'MK',
  Ml: 'ML',
  Mm: 'MM',
  Mn: 'MN',
  Mo: 'MO',
  Mp: 'MP',
  Mq: 'MQ',
  Mr: 'MR',
  Ms: 'MS',
  Mt: 'MT',
  Mu: 'MU',
  Mv: 'MV',
  Mw: 'MW',
  Mx: 'MX',
  My: 'MY',
  Mz: 'MZ',
  Na: 'NA',
  Nc: 'NC',
  Ne: 'NE',
  Nf: 'NF',
  Ng: 'NG',
  Ni: 'NI',
  Nl: 'NL',
  No: 'NO',
  Np: 'NP',
  Nr: 'NR',
  Nu: 'NU',
  Nz: 'NZ',
  Om: 'OM',
  Pa: 'PA',
  Pe: 'PE',
  Pf: 'PF',
  Pg: 'PG',
  Ph: 'PH',
  Pk: 'PK',
  Pl: 'PL',
  Pm: 'PM',
  Pn: 'PN',
  Pr: 'PR',
  Ps: 'PS',
  Pt: 'PT',
  Pw: 'PW',
  Py: 'PY',
  Qa: 'QA',
  Re: 'RE',
  Ro: 'RO',
  Rs: 'RS',
  Ru: 'RU',
  Rw: 'RW',
  Sa: 'SA',
  Sb: 'SB',
  Sc: 'SC',
  Sd: 'SD',
  Se: 'SE',
  Sg: 'SG',
  Sh: 'SH',
  Si: 'SI',
  Sj: 'SJ',
  Sk: 'SK',
  Sl: 'SL',
  Sm: 'SM',
  Sn: 'SN',
  So: 'SO',
  Sr: 'SR',
  Ss: 'SS',
  St: 'ST',
  Sv: 'SV',
  Sx: 'SX',
  Sy: 'SY',
  Sz: 'SZ',
  Tc: 'TC',
  Td: 'TD',
  Tf: 'TF',
  Tg: 'TG',
  Th: 'TH',
  Tj: 'TJ',
  Tk: 'TK',
  Tl: 'TL',
  Tm: 'TM',
  Tn: 'TN',
  To: 'TO',
  Tr: 'TR',
  Tt: 'TT',
  Tv: 'TV',
  Tw: 'TW',
  Tz: 'TZ',
  Ua: 'UA',
  Ug: 'UG',
  Um: 'UM',
  Us: 'US',
  Uy: 'UY',
  Uz: 'UZ',
  Va: 'VA',
  Vc: 'VC',
  Ve: 'VE',
  Vg: 'VG',
  Vi: 'VI',
  Vn: 'VN',
  Vu: 'VU',
  Wf: 'WF',
  Ws: 'WS',
  Xk: 'XK',
  Ye: 'YE',
  Yt: 'YT',
  Yu: 'YU',
  Za: 'ZA',
  Zm: 'ZM',
  Zw: 'ZW',
} as const;
/**
 * Two-letter values overlap with other enumerations: 'KG' is also a unit in FuelProductUnitType
 * and 'KW' the one value of PowerUnitType. The compiler sees equal literals and not their meaning,
 * so it doesn't stop such a unit from being passed as a country.
 */
export type CountryCode = (typeof CountryCode)[keyof typeof CountryCode];
