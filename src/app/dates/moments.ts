import { parseDate, type DateInput } from './parseDate';

/** A date, a text of the server, or milliseconds since 1970. */
export type Moment = DateInput | number;

/** What can't be read lies in 1970, and so counts as long past. */
const toMilliseconds = (moment: Moment) =>
  (typeof moment === 'number' ? moment : parseDate(moment)?.getTime()) || 0;

/** A negative offset lets something expire that much earlier. */
export const isExpired = (moment: Moment, offset = 0) =>
  Date.now() > toMilliseconds(moment) + offset;

/** A comparison for `sort`: newest first, unless "ASC" is asked for. */
export const sortChronologically = (a: Moment, b: Moment, order: 'ASC' | 'DESC' = 'DESC') =>
  order === 'ASC' ? toMilliseconds(a) - toMilliseconds(b) : toMilliseconds(b) - toMilliseconds(a);
