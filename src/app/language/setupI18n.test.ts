import { translations } from '@/i18n/catalogues/translations';
import { getShownLanguage, translate } from '@/i18n/engine';
import { setupI18n } from './setupI18n';

jest.mock('@/platform/deviceLocale', () => ({
  getDeviceLanguages: () => ['nl'],
  getDeviceRegion: () => 'BE',
}));

test('the app starts without a connection, and its texts show once there is one', async () => {
  jest.useFakeTimers();
  const fetching = jest.spyOn(translations, 'nl').mockRejectedValue(new Error('no connection'));
  const isStarted = setupI18n();
  await jest.advanceTimersByTimeAsync(10_000);
  await isStarted;
  expect(getShownLanguage()).toBeUndefined();

  fetching.mockRestore();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(translate('BottomNavTab.Profile')).toBe('Profiel');
});
