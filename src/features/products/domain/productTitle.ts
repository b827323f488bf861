import { isNotNullish } from '@/app/helpers/values';

/** "Brand | Name | 1 L", as far as it is known. */
export const defineProductTitle = (...parts: (string | null | undefined)[]): string =>
  parts.filter(isNotNullish).join(' | ');
