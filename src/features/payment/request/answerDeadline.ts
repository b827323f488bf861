import { isExpired } from '@/app/dates/moments';
import { parseDate } from '@/app/dates/parseDate';
import { AppStorage } from '@/app/storage/appStorage';

/** How long the customer may take, in milliseconds. */
const TIME_TO_ANSWER = 90_000;

const DEADLINE = 'SEAMLESS_PAY_AUTHORIZATION_TIMEOUT_DATE';
const TIMED_REQUEST = 'SEAMLESS_PAY_AUTHORIZATION_TRANSACTION_ID';

/** Stands from the moment the request was first seen, also when the app is closed or the connection lost meanwhile. */
export function startDeadline(requestId: string): void {
  if (AppStorage.getString(TIMED_REQUEST) === requestId) return;
  AppStorage.setString(DEADLINE, JSON.stringify(new Date(Date.now() + TIME_TO_ANSWER)));
  AppStorage.setString(TIMED_REQUEST, requestId);
}

/** The customer has answered in time, however long it takes the back end to say so. */
export const endDeadline = (): void => void AppStorage.removeItem(DEADLINE);

/** By now the customer may have paid in cash: the request is neither shown nor confirmed any more. */
export function isTooLate(requestId: string): boolean {
  if (AppStorage.getString(TIMED_REQUEST) !== requestId) return false;
  const deadline = parseDate(AppStorage.getString(DEADLINE)?.replaceAll('"', ''));
  return deadline !== undefined && isExpired(deadline);
}
