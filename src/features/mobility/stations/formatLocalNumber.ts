import { getLanguageInfo } from '@/app/language/languageInfo';

/** Power and distances are written as the language does it, unlike prices. */
export const formatLocalNumber = (value: number, decimals?: number) =>
  value.toLocaleString(getLanguageInfo().locale.code, { maximumFractionDigits: decimals });
