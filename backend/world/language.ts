export const LANGUAGES = ['nl', 'fr', 'en'] as const;
export type Language = (typeof LANGUAGES)[number];
export type Text = Record<Language, string>;

export const text = (nl: string, fr: string, en: string): Text => ({ nl, fr, en });

/** The first of the wishes ("fr-BE, en") that we speak; Dutch otherwise. */
export const pickLanguage = (wishes: string | null | undefined): Language =>
  (wishes ?? '')
    .split(/[\s,]+/)
    .map((wish) => wish.slice(0, 2).toLowerCase())
    .find((wish): wish is Language => (LANGUAGES as readonly string[]).includes(wish)) ?? 'nl';

const LOCALES = { nl: 'nl-BE', fr: 'fr-BE', en: 'en-GB' } as const;

export const formatDate = (date: Date, language: Language, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(LOCALES[language], { timeZone: 'Europe/Brussels', ...options }).format(
    date,
  );

export const weekdayName = (date: Date, language: Language) =>
  formatDate(date, language, { weekday: 'long' });
export const monthName = (date: Date, language: Language) =>
  formatDate(date, language, { month: 'long' });

/** As prices stand in texts for customers. */
export const euro = (amount: number) => `€ ${amount.toFixed(2).replace('.', ',')}`;
