/*
 * Draws a small screen inside `AppLanguageProvider` while the first load of the French texts
 * fails, and checks that the screen stays empty until the texts are there.
 */
import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { translations } from '@/i18n/catalogues/translations';
import { Tracing } from '@/identity/tracing/tracing';
import { env } from '../buildSettings';
import { AppLanguageProvider } from './AppLanguageProvider';

jest.mock('@/platform/deviceLocale', () => ({
  getDeviceLanguages: () => ['fr'],
  getDeviceRegion: () => 'BE',
}));

function Screen() {
  const { t } = useTranslation();
  return (
    <>
      <Text>{t('BottomNavTab.Home')}</Text>
      <Text>{t('Nowhere.Title' as TextKey)}</Text>
    </>
  );
}

test('draws nothing before the texts are there, also when the connection drops once', async () => {
  jest.replaceProperty(env, 'isDebugBuild', true);
  const trace = jest.spyOn(Tracing, 'traceException');
  // Only the first load is refused; later ones reach the real catalogue, which 'Accueil' has to
  // come from.
  jest.spyOn(translations, 'fr').mockRejectedValueOnce(new Error('connection lost'));

  render(<Screen />, { wrapper: AppLanguageProvider });
  // The provider becomes ready in a promise callback, so right after drawing there can't be any
  // text yet.
  expect(screen.queryByText(/./)).toBeNull();

  await screen.findByText('Accueil');
  screen.getByText('⚠️ Nowhere.Title');
  expect(trace).toHaveBeenCalledTimes(1);
});
