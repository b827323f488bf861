import { waitFor } from '@testing-library/react';
import { translations } from '@/i18n/catalogues/translations';
import { getShownLanguage, showLanguage } from '@/i18n/engine';
import { B2CService } from '@/identity/provider/B2CService';
import { useStore } from '../store/useStore';
import { updateAppLanguage } from './updateAppLanguage';

jest.mock('@/platform/reloadApp', () => ({ takeNewRelease: async () => false }));

const everywhere = () => [
  getShownLanguage(),
  useStore.getState().appLanguage,
  B2CService.appLanguage,
];

test('a language that cannot be fetched changes nothing and offers another try', async () => {
  await showLanguage('nl');
  await updateAppLanguage('nl');
  jest.spyOn(translations, 'fr').mockRejectedValueOnce(new Error('connection lost'));

  const onShown = jest.fn();
  await updateAppLanguage('fr', onShown);
  expect(everywhere()).toEqual(['nl', 'nl', 'nl']);
  expect(onShown).not.toHaveBeenCalled();

  useStore.getState().currentError?.retryAction?.();
  await waitFor(() => expect(everywhere()).toEqual(['fr', 'fr', 'fr']));
  expect(onShown).toHaveBeenCalledTimes(1);
});

test('the language that was chosen last counts, whichever comes first', async () => {
  const english = await translations.en();
  let arrive = () => {};
  jest
    .spyOn(translations, 'en')
    .mockReturnValueOnce(new Promise((resolve) => (arrive = () => resolve(english))));
  const first = updateAppLanguage('en');
  await updateAppLanguage('nl');
  arrive();
  await first;
  expect(everywhere()).toEqual(['nl', 'nl', 'nl']);
});
