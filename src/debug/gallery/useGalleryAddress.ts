import { useCallback, useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { showLanguage } from '@/i18n/engine';
import { overrideDevice } from '@/theme/deviceAppearance';
import { readAddress, writeAddress, type GalleryAddress } from './galleryAddress';

/** The gallery's view and switches; the app's own settings follow them while it is open. */
export function useGalleryAddress() {
  const [address, setAddress] = useState(() => readAddress(globalThis.location?.search));
  const { dark, fontScale, language, reducedMotion, screenReader } = address;

  useEffect(() => {
    overrideDevice({ fontScale, isDark: dark });
    return () => overrideDevice({ fontScale: undefined, isDark: undefined });
  }, [dark, fontScale]);

  useEffect(() => {
    const before = useA11yStore.getState();
    useA11yStore.setState({
      reduceMotionEnabled: reducedMotion,
      screenReaderEnabled: screenReader,
    });
    return () => useA11yStore.setState(before);
  }, [reducedMotion, screenReader]);

  useEffect(() => {
    if (language === 'nl' || language === 'fr' || language === 'en') void showLanguage(language);
  }, [language]);

  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const goBack = () => setAddress(readAddress(window.location.search));
    window.addEventListener('popstate', goBack);
    return () => window.removeEventListener('popstate', goBack);
  }, []);

  const changeAddress = useCallback(
    (change: Partial<GalleryAddress>) => {
      const next = { ...address, ...change };
      setAddress(next);
      if (Platform.OS === 'web') window.history.pushState(null, '', writeAddress(next));
    },
    [address],
  );
  return { address, changeAddress };
}
