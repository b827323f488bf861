import { useStore } from '../store/useStore';

/** The choice that is kept between starts; what the screens show is `useAppLanguage`'s. */
export const useAppLanguageFromStore = () => useStore((state) => state.appLanguage);
export const useAppLanguageStatus = () => useStore((state) => state.appLanguageStatus);
export const useSetPreferredLanguage = () => useStore((state) => state.setPreferredLanguage);
