import { useSyncExternalStore } from 'react';
import { getBoundTranslation, onLanguageChange } from './engine';

/** `const { t } = useTranslation()`: the component draws itself again when the language changes. */
export const useTranslation = () =>
  useSyncExternalStore(onLanguageChange, getBoundTranslation, getBoundTranslation);
