import { Platform, type TextInputProps } from 'react-native';
import type { AddressInput } from '@/api/schema';
import type { TextKey } from '@/i18n/textKey';

export type AddressField = Exclude<keyof AddressInput, 'countryCode'>;
export type AddressValues = Record<AddressField, string>;

export type FieldDescription = {
  name: AddressField;
  label: TextKey;
  maxLength: number;
  /** What to say when it is missing; without it the field may stay empty. */
  missing?: TextKey;
  /** What a browser or a phone may fill in. */
  autoComplete?: TextInputProps['autoComplete'];
  /** In place of the name. */
  testID?: string;
};

const LABELS = 'Profile.ManageProfile.UserInfo.Address.FieldLabel';
const MISSING = 'Profile.ManageProfile.UserInfo.Address.ErrorMessage';

const COMMON: readonly FieldDescription[] = [
  {
    name: 'postalCode',
    label: `${LABELS}.PostalCode`,
    maxLength: 12,
    missing: `${MISSING}.PostalCode`,
    autoComplete: 'postal-code',
  },
  {
    name: 'locationName',
    label: `${LABELS}.locationName`,
    maxLength: 40,
    missing: `${MISSING}.City`,
    // Browsers have a name of their own for it.
    autoComplete: Platform.select({
      web: 'address-level2' as 'postal-address-locality',
      default: 'postal-address-locality',
    }),
  },
  {
    name: 'streetName',
    label: `${LABELS}.streetName`,
    maxLength: 40,
    missing: `${MISSING}.Street`,
    autoComplete: 'street-address',
  },
  {
    name: 'houseNumber',
    label: `${LABELS}.HouseNumber`,
    maxLength: 7,
    missing: `${MISSING}.HouseNumber`,
  },
];

const FRENCH: readonly FieldDescription[] = [
  ...COMMON,
  { name: 'deliveryPoint', label: `${LABELS}.DeliveryPoint`, maxLength: 50 },
  {
    name: 'additionalDeliveryPtInfo',
    label: `${LABELS}.AdditionalDeliveryPtInfo`,
    maxLength: 50,
  },
  { name: 'additionalLocationInfo', label: `${LABELS}.AdditionalLocationInfo`, maxLength: 50 },
];

const OTHERS: readonly FieldDescription[] = [
  ...COMMON,
  {
    name: 'letterBoxName',
    label: `${LABELS}.letterBoxName`,
    maxLength: 7,
    testID: 'letterBoxName',
  },
];

/** What an address consists of there, from top to bottom. */
export const getAddressFields = (country: string) => (country === 'FR' ? FRENCH : OTHERS);

type Source = Partial<Record<AddressField, string | null>>;

/** Every field that any country has, so that what was typed survives a change of country. */
export const getAddressValues = (address: Source | null | undefined): AddressValues => ({
  postalCode: address?.postalCode ?? '',
  locationName: address?.locationName ?? '',
  streetName: address?.streetName ?? '',
  houseNumber: address?.houseNumber ?? '',
  letterBoxName: address?.letterBoxName ?? '',
  deliveryPoint: address?.deliveryPoint ?? '',
  additionalDeliveryPtInfo: address?.additionalDeliveryPtInfo ?? '',
  additionalLocationInfo: address?.additionalLocationInfo ?? '',
});

/** What is sent: only the fields of that country. */
export const getAddress = (country: AddressInput['countryCode'], values: AddressValues) =>
  ({
    countryCode: country,
    ...Object.fromEntries(
      getAddressFields(country).map(({ name }) => [name, inOneLine(values[name])]),
    ),
  }) as AddressInput;

/** The profile's address as it would be sent. */
export const getStoredAddress = (
  stored: (Source & { countryCode?: AddressInput['countryCode'] | null }) | null | undefined,
) => stored?.countryCode && getAddress(stored.countryCode, getAddressValues(stored));

export const isSameAddress = (one: AddressInput | null | undefined, other: AddressInput) =>
  one?.countryCode === other.countryCode &&
  getAddressFields(one.countryCode).every(({ name }) => one[name] === other[name]);

/** Browsers that fill in an address may break it into lines. */
const inOneLine = (text: string) => text.trim().replace(/\s+/g, ' ');
