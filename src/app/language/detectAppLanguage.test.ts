/*
 * Runs `detectAppLanguage` from different starting points: the languages of the device, a choice
 * in the store, a text under an older storage key, and the platform with its version and maker.
 * The language it returns must match the one in the store, and the status tells whether the user
 * still has to be asked.
 */
import { Platform } from 'react-native';
import { getManufacturer } from '@/platform/deviceInfo';
import { getDeviceLanguages } from '@/platform/deviceLocale';
import { AppStorage } from '../storage/appStorage';
import { useStore } from '../store/useStore';
import type { AppLanguageSlice } from './appLanguageSlice';
import { detectAppLanguage } from './detectAppLanguage';

jest.mock('@/platform/deviceLocale', () => ({
  getDeviceLanguages: jest.fn(),
  getDeviceRegion: () => 'FR',
}));
jest.mock('@/platform/deviceInfo', () => ({
  ...jest.requireActual('@/platform/deviceInfo'),
  getManufacturer: jest.fn(),
}));

/**
 * `device` is in order of preference, and giving `android` a version also switches the platform to
 * Android.
 */
type Start = {
  device: string[];
  stored?: Partial<AppLanguageSlice>;
  earlier?: string;
  android?: number;
  brand?: string;
};
type Status = AppLanguageSlice['appLanguageStatus'];

// Puts the platform and its version back, or the cases after an Android one would run as Android
// too.
afterEach(() => jest.restoreAllMocks());

// In the first case 'de' has no match and 'nl' stands before 'fr', so 'nl' wins.
test.each<[string, Start, string, Status]>([
  ['the best match of the device', { device: ['de', 'nl', 'fr'] }, 'nl', 'userDefined'],
  ['no match: the default, still to be chosen', { device: ['de'] }, 'fr', 'initialized'],
  [
    'what the user chose before',
    { device: ['fr'], stored: { appLanguage: 'nl', appLanguageStatus: 'userDefined' } },
    'nl',
    'userDefined',
  ],
  ['what an earlier version kept', { device: ['fr'], earlier: 'nl' }, 'nl', 'userDefined'],
  ['an earlier version kept nonsense', { device: ['nl'], earlier: 'xx' }, 'nl', 'userDefined'],
  [
    'Android follows its own setting for the app',
    {
      device: ['nl', 'en'],
      android: 33,
      stored: { appLanguage: 'fr', appLanguageStatus: 'userDefined' },
    },
    'nl',
    'userDefined',
  ],
  [
    'a maker that hides this setting',
    {
      device: ['nl', 'en'],
      android: 34,
      brand: 'xiaomi',
      stored: { appLanguage: 'fr', appLanguageStatus: 'userDefined' },
    },
    'fr',
    'userDefined',
  ],
  ['Android without a match', { device: ['de', 'es'], android: 33 }, 'fr', 'loading'],
])('%s', (_case, { device, stored, earlier, android, brand = 'Pixel' }, language, status) => {
  jest.mocked(getDeviceLanguages).mockReturnValue(device);
  jest.mocked(getManufacturer).mockReturnValue(brand);
  if (android) {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(android);
  }
  // The store outlives a case, so each one starts again from 'loading' unless it brings a stored
  // choice. The last case expects that status to be left as it is.
  useStore.setState({ appLanguage: 'fr', appLanguageStatus: 'loading', ...stored });
  if (earlier) AppStorage.setString('preferredAppLanguage', earlier);

  expect(detectAppLanguage()).toBe(language);
  expect(useStore.getState()).toMatchObject({ appLanguage: language, appLanguageStatus: status });
  // The older key must be empty afterwards, also when it held nonsense such as 'xx'.
  expect(AppStorage.getString('preferredAppLanguage')).toBeNull();
});
