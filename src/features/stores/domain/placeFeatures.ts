/*
 * Joins two small tables into one lookup from a feature of a place to the icon and text that stand
 * for it. The tables are keyed by the names of enum members, but the exported lookup is keyed by
 * enum values, so a PlaceFeatureType can index it directly. It is built once, when the module
 * loads. A feature without an icon gets no entry at all, so callers must be ready for undefined.
 */
import { PlaceFeatureType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';

/**
 * Names of the enum's members, not their values. Both tables are checked against it, so a misspelt
 * or removed member doesn't compile.
 */
type Member = keyof typeof PlaceFeatureType;

/** Services that the page of a place shows. The server knows more of them. */
const ICONS = {
  YeltoAvailable: 'ShopYelto',
  Petrava24: 'ShopPetrava24',
  PaymentByPetravaCard: 'ShopPetrava24',
  PektoDkm: 'ShopPikwell',
  PektoTerravi: 'ShopPikwell',
  Pikwell: 'ShopPikwell',
  ClickAndCollect: 'ShopWondrix',
  LaundryService: 'FunctionalLaundry',
  Cng: 'FuelCng',
  Euro95: 'FuelE10',
  Euro98: 'FuelE5',
  Diesel: 'FuelB7',
  TireInflationSystem: 'FuelTireInflation',
  Hydrogen: 'FuelH2',
  AdBlue: 'FuelAdBlue',
  Ecocheques: 'FuelEco',
  ChargingStation: 'FuelCharging',
  ChargingStationBis: 'FuelCharging',
  ChargingSpeed5kw: 'FuelCharging',
  ChargingSpeed16kw: 'FuelCharging',
  ChargingSpeed30kw: 'FuelCharging',
  ChargingSpeedFast: 'FuelElectricCar',
  ConnectionCableComboCcsEu: 'FuelElectricCar',
  ConnectionCableTesla: 'FuelElectricCar',
  ConnectionCableType2: 'FuelElectricCar',
  VPayAndMaestro: 'PaymentVpay',
  MobilePayment: 'PaymentMobilePay',
  PaymentByApp: 'PaymentMobilePay',
  Cash: 'PaymentCash',
  Bancontact: 'PaymentBancontact',
  Visa: 'PaymentVisa',
  Mastercard: 'PaymentMastercard',
  Maestro: 'PaymentMaestro',
  MealVouchersSodexo: 'PaymentSodexo',
  MealVouchersEdenred: 'PaymentEdenred',
  MealVouchersMonizze: 'PaymentMonizze',
  PaymentByRfid: 'PaymentRfid',
  Lotto: 'PaymentLotto',
  Surprisecheques: 'ToolsGiftcards',
  GiftCards: 'ToolsGiftcards',
  BPost: 'DeliveryBPost',
  Ups: 'DeliveryUps',
  Dpd: 'DeliveryDpd',
  PostNl: 'DeliveryPostNl',
  MondialRelay: 'DeliveryMondialRelay',
  BreadAndPastry: 'CategoryBroodBanket',
  BreadDispenser: 'CategoryBakery',
  Bakery: 'CategoryBakery',
  Butchery: 'CategoryButchery',
  DryCleaning: 'FunctionalDryCleaning',
  ShoeRepairService: 'FunctionalShoeRepair',
  ClothingRepairService: 'FunctionalClothingRepair',
  PhotoBooth: 'FunctionalKiosk',
  GiftBaskets: 'FunctionalGiftBasket',
  HomeDelivery: 'FunctionalTruck',
} as const satisfies Partial<Record<Member, IconSource>>;

/** Named after their brand. */
const BRANDS: Partial<Record<Member, TextKey>> = {
  Petrava24: 'GlobalComponents.Store.Petrava24',
  Pikwell: 'GlobalComponents.Store.Pekto',
};

type PlaceFeature = { icon: IconSource; translationKey: TextKey };

/**
 * One member name finds the enum value, the icon and the text. Cng gives FuelCng and
 * StoreAndStationFinder.Detail.Feature.Cng, while Pikwell takes GlobalComponents.Store.Pekto from
 * BRANDS. Renaming a member therefore also changes which text is looked up.
 */
export const PLACE_FEATURES: Partial<Record<PlaceFeatureType, PlaceFeature>> = Object.fromEntries(
  (Object.keys(ICONS) as (keyof typeof ICONS)[]).map((member) => [
    PlaceFeatureType[member],
    {
      icon: ICONS[member],
      translationKey: BRANDS[member] ?? `StoreAndStationFinder.Detail.Feature.${member}`,
    },
  ]),
);
