/**
 * Keeps the wording for customers in Dutch, French and English side by side, and shows dates and
 * prices the way they read them. A wish from outside is first narrowed to one of the three
 * languages. That language then picks both the wording and the locale of a date.
 */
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

/**
 * Without a fixed zone the machine's own would count: 23:30 UTC on 4 March is already 5 March in
 * Brussels. The options are spread last, so a `timeZone` among them would win.
 */
const formatDate = (date: Date, language: Language, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(LOCALES[language], { timeZone: 'Europe/Brussels', ...options }).format(
    date,
  );

export const weekdayName = (date: Date, language: Language) =>
  formatDate(date, language, { weekday: 'long' });

/** Of a month such as "2026-03". */
export const monthName = (month: string, language: Language) =>
  formatDate(new Date(`${month}-15T12:00:00Z`), language, { month: 'long' });

/** "05/03/2026" */
export const showDay = (date: Date, language: Language) =>
  formatDate(date, language, { dateStyle: 'short' });

export const showMoment = (date: Date, language: Language) =>
  formatDate(date, language, { dateStyle: 'full', timeStyle: 'short' });

/** As prices stand in texts for customers. */
export const euro = (amount: number) => `€ ${amount.toFixed(2).replace('.', ',')}`;
