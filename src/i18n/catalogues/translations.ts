import type { LanguageType } from '@/api/schema/enums';
import type english from './en';

/** The texts of one language by namespace, under the keys that code asks for. */
export type Catalogues = typeof english;

/** A language is fetched when it is first shown; a key missing in one of them fails the type check here. */
export const translations: Record<LanguageType, () => Promise<{ default: Catalogues }>> = {
  en: () => import('./en'),
  fr: () => import('./fr'),
  nl: () => import('./nl'),
};
