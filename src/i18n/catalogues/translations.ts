import type { LanguageType } from '@/api/schema/enums';
import type english from './en';
import type englishBrands from './en/brands';

/** The texts of one language by namespace, under the keys that code asks for. */
export type Catalogues = typeof english & typeof englishBrands;

type Translations<Texts> = Record<LanguageType, () => Promise<{ default: Texts }>>;

/** A language is fetched when it is first shown; a key missing in one of them fails the type check here. */
export const translations: Translations<typeof english> = {
  en: () => import('./en'),
  fr: () => import('./fr'),
  nl: () => import('./nl'),
};

/** What the brands say in their shops, which nobody sees before signing in. */
export const brandTranslations: Translations<typeof englishBrands> = {
  en: () => import('./en/brands'),
  fr: () => import('./fr/brands'),
  nl: () => import('./nl/brands'),
};
