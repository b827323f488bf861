/*
 * Holds the gallery's address as state and passes it on in effects: to the device overrides, the
 * accessibility store and the language. Each of these undoes its change in its cleanup, so closing
 * the gallery gives the app its settings back. On the web, outside the app, the state also follows
 * the browser's history and adds to it.
 */
import { useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { getShownLanguage, showLanguage } from '@/i18n/engine';
import { overrideDevice } from '@/theme/deviceAppearance';
import { readAddress, START_ADDRESS, writeAddress, type GalleryAddress } from './galleryAddress';

/** The gallery's view and switches; the app's own settings follow them while it is open. */
export function useGalleryAddress(isInApp: boolean) {
  const hasAddress = Platform.OS === 'web' && !isInApp;
  // Read once, on mount. Inside the app it starts from the language already shown, so opening the
  // gallery does not switch it.
  const [address, setAddress] = useState<GalleryAddress>(() =>
    isInApp
      ? { ...START_ADDRESS, language: getShownLanguage() ?? START_ADDRESS.language }
      : readAddress(globalThis.location?.search),
  );
  const { dark, fontScale, language, reducedMotion, screenReader } = address;

  useEffect(() => {
    overrideDevice({ fontScale, isDark: dark });
    return () => overrideDevice({ fontScale: undefined, isDark: undefined });
  }, [dark, fontScale]);

  // The cleanup also runs before the next change, so "before" holds the restored values and not
  // the previous override.
  useEffect(() => {
    const before = useA11yStore.getState();
    useA11yStore.setState({
      reduceMotionEnabled: reducedMotion,
      screenReaderEnabled: screenReader,
    });
    return () => useA11yStore.setState(before);
  }, [reducedMotion, screenReader]);

  // Another language than these three leaves the shown one as it is.
  useEffect(() => {
    const before = getShownLanguage();
    if (language === 'nl' || language === 'fr' || language === 'en') void showLanguage(language);
    return () => {
      if (before) void showLanguage(before);
    };
  }, [language]);

  // The browser sends popstate for back and forward, not for pushState, so changeAddress does not
  // trigger it. Going back sets the state without adding an entry.
  useEffect(() => {
    if (!hasAddress) return;
    const goBack = () => setAddress(readAddress(window.location.search));
    window.addEventListener('popstate', goBack);
    return () => window.removeEventListener('popstate', goBack);
  }, [hasAddress]);

  const changeAddress = useCallback(
    (change: Partial<GalleryAddress>) => {
      // Worked out before the state is set, so that state and address bar get the same values.
      const next = { ...address, ...change };
      setAddress(next);
      if (hasAddress) window.history.pushState(null, '', writeAddress(next));
    },
    [address, hasAddress],
  );
  return { address, changeAddress };
}
