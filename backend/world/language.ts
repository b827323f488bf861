export type Language = 'nl' | 'fr' | 'en';
export type Text = Record<Language, string>;

export const text = (nl: string, fr: string, en: string): Text => ({ nl, fr, en });

/** The first language of the header that we speak; Dutch otherwise. */
export function pickLanguage(header: string | undefined): Language {
  for (const part of (header ?? '').split(',')) {
    const code = part.trim().slice(0, 2).toLowerCase();
    if (code === 'nl' || code === 'fr' || code === 'en') return code;
  }
  return 'nl';
}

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
