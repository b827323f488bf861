/** @jest-environment node */
import { PlaceTypeId, ShopNameType, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { orderNavigationOptions } from './mapApps';
import { getStoreLogoIconForPlace, getZipcodeAnCityDataToTrack } from './place';
import { cutCoordinate } from './requestCoordinate';
import { sellingPartnersAvailable } from './sellingPartners';

test.each([
  [PlaceTypeId.Store, StoreType.Harvel, 'LogoBadgedHarvel'],
  [PlaceTypeId.CollectionPoint, StoreType.Harvel, 'LogoBadgedPekto'],
  [PlaceTypeId.Store, null, undefined],
])('a %s of %s shows %s', (id, storeType, logo) => {
  const place = { placeType: { id, longName: null, placeTypeDescription: null }, storeType };
  expect(getStoreLogoIconForPlace(place, 'badged')).toBe(logo);
});

test.each([
  ['9000 Gent', '9000', 'Gent'],
  ['8660 De Panne', '8660', 'De Panne'],
  ['Gent', '', 'Gent'],
  [undefined, '', ''],
])('of %p analytics hears %p and %p', (line, zipcode, city) => {
  expect(getZipcodeAnCityDataToTrack(line)).toEqual({ zipcode, city });
});

test.each([
  [50.84999, 50.85],
  [50.8467, 50.84],
  [4.35172, 4.35],
  [-4.35172, -4.35],
  [0, null],
  [undefined, null],
])('a position of %p is sent as %p', (degrees, sent) => {
  expect(cutCoordinate(degrees)).toBe(sent);
});

test.each([
  [[ShopNameType.Tervlu], false],
  [[ShopNameType.Tervlu, ShopNameType.Redaz], true],
  [undefined, false],
])('selling for %p is worth telling: %p', (partners, isShown) => {
  expect(sellingPartnersAvailable(partners)).toBe(isShown);
});

test.each([
  [[], ['Cancel']],
  [['Waze'], ['Google Maps', 'Waze', 'Cancel']],
  [['Google Maps'], ['Google Maps', 'Cancel']],
  [
    ['Waze', 'Google Maps', 'Apple Maps'],
    ['Apple Maps', 'Google Maps', 'Waze', 'Cancel'],
  ],
])('with %j installed the customer may choose %j', (installed, options) => {
  expect(orderNavigationOptions((option) => installed.includes(option))).toEqual(options);
});
