import { isValidString } from '../text/isString';

export type Person = { firstName?: string | null; lastName?: string | null };

export const getFullName = (person: Person | null | undefined) =>
  [person?.firstName, person?.lastName].filter(isValidString).join(' ');

/** In the case in which the names were entered. */
export const getInitials = (person: Person | null | undefined) =>
  [person?.firstName, person?.lastName].map((name) => name?.charAt(0) ?? '').join('');
