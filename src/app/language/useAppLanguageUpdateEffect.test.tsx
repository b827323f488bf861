import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import { getShownLanguage, showLanguage } from '@/i18n/engine';
import { B2CService } from '@/identity/provider/B2CService';
import { useAppLanguageUpdateEffect } from './useAppLanguageUpdateEffect';

jest.mock('./deviceLanguage', () => ({
  getAppSettingsPreferredLanguage: () => 'fr',
  platformSupportsLanguageSettings: () => true,
}));

test('a language from the settings of the device reaches the screens and the sign-in pages', async () => {
  await showLanguage('nl');
  renderHook(useAppLanguageUpdateEffect, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
    ),
  });
  await waitFor(() => expect([getShownLanguage(), B2CService.appLanguage]).toEqual(['fr', 'fr']));
});
