/*
 * Writes dates in the language of the app, in one of two ways. A pattern without `accessible` goes
 * to date-fns and is followed literally, separators included. Otherwise the pattern only says
 * which fields are wanted, and `Intl` puts them in the order of the language: the default gives
 * "05 maart 2024" in Dutch and "March 05, 2024" in English.
 */
import { format as formatWithPattern } from 'date-fns/format';
import { getLanguageInfo } from '../language/languageInfo';
import { parseDate, readable, type DateInput } from './parseDate';

export type FormatDateOptions = {
  /** Such as "dd/MM/yyyy". */
  format?: string;
  /** Words for a screen reader: month names, no separators, no leading zeros. */
  accessible?: boolean;
};

/** A date in the language of the app; empty for what is no date. */
export function formatDate(
  value: DateInput,
  { format, accessible }: FormatDateOptions = {},
): string {
  // `parseDate` hands a `Date` back as it is, even an invalid one, so it is tested once more;
  // date-fns would throw on it.
  const date = readable(parseDate(value));
  if (!date) return '';
  const { language, locale } = getLanguageInfo();
  return format && !accessible
    ? formatWithPattern(date, format, { locale, ...ALL_TOKENS })
    : date.toLocaleDateString(language, fieldsOf(format || 'dd MMMM yyyy', accessible));
}

/** "dinsdag" */
export const getDayTranslation = (value: DateInput) => formatDate(value, { format: 'EEEE' });

/** "2024-03-05T00:00" for the time "00:00" */
export const formatAsISODate = (value: DateInput, time?: string) =>
  time ? `${formatDate(value, { format: 'yyyy-MM-dd' })}T${time}` : formatDate(value);

/**
 * Without these options date-fns throws on tokens such as `YYYY` and `DD`.
 */
const ALL_TOKENS = { useAdditionalWeekYearTokens: true, useAdditionalDayOfYearTokens: true };

type Fields = Intl.DateTimeFormatOptions;

/**
 * Looked up by the whole token, so the number of letters matters: `d` and `dd` are separate
 * entries.
 */
const FIELDS: Record<string, { normal: Fields; accessible: Fields }> = {
  d: { normal: { day: 'numeric' }, accessible: { day: 'numeric' } },
  dd: { normal: { day: '2-digit' }, accessible: { day: 'numeric' } },
  EEEE: { normal: { weekday: 'long' }, accessible: { weekday: 'long' } },
  EEEEEE: { normal: { weekday: 'short' }, accessible: { weekday: 'long' } },
  HH: { normal: { hour: '2-digit' }, accessible: { hour: 'numeric' } },
  mm: { normal: { minute: '2-digit' }, accessible: { minute: 'numeric' } },
  MM: { normal: { month: '2-digit' }, accessible: { month: 'long' } },
  MMM: { normal: { month: 'short' }, accessible: { month: 'long' } },
  MMMM: { normal: { month: 'long' }, accessible: { month: 'long' } },
  ss: { normal: { second: '2-digit' }, accessible: { second: 'numeric' } },
  yy: { normal: { year: '2-digit' }, accessible: { year: 'numeric' } },
  yyyy: { normal: { year: 'numeric' }, accessible: { year: 'numeric' } },
};

/** An ordinal ("do"), one repeated letter ("MMMM"), a quoted text, or any single character. */
const TOKEN = /[yYQqMLwIdDecihHKkms]o|(\w)\1*|''|'(?:''|[^'])+(?:'|$)|./g;

/**
 * "dd/MM/yyyy" splits into `dd`, `/`, `MM`, `/` and `yyyy`. The slashes find no entry and give
 * undefined, which `Object.assign` skips. When two tokens set the same field, the later one wins.
 */
function fieldsOf(pattern: string, accessible = false): Fields {
  const fields = (pattern.match(TOKEN) ?? []).map(
    (token) => FIELDS[token]?.[accessible ? 'accessible' : 'normal'],
  );
  return Object.assign({}, ...fields);
}
