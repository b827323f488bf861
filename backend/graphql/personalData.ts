/*
 * Lets customers ask for an overview of their personal data and delete their account. No job runs
 * for the overview: only the time of the request is saved, and each status follows from comparing
 * it with the clock.
 */
import { now } from '../control/state.ts';
import { scheduleDeletion } from '../world/deletions.ts';
import { forget } from '../world/forget.ts';
import { DAY } from '../world/localTime.ts';
import { saved } from '../world/saved.ts';
import { registered, signedIn, type Context } from './context.ts';

const MINUTE = 60_000;

/** Making the overview takes a minute here; it can then be fetched for two weeks. */
const requests = saved<{ requestedAt: string | null }>('right-of-access', () => ({
  requestedAt: null,
}));

export const personalDataResolvers = {
  rightOfAccessStatus: (_: object, context: Context) => {
    const { requestedAt } = requests.get(registered(context).sub);
    if (requestedAt === null) return { requestStatus: 'idle' };
    // Requested at 10:00, the overview is in progress until 10:01, ready from then on, and expired
    // from exactly 10:01 fourteen days later.
    const since = Date.parse(requestedAt) + MINUTE;
    const until = since + 14 * DAY;
    const at = now().getTime();
    if (at < since) return { requestStatus: 'inProgress' };
    return {
      requestStatus: at < until ? 'ready' : 'expired',
      availableSince: new Date(since).toISOString(),
      availableUntil: new Date(until).toISOString(),
      pdfUrl: at < until ? `${context.origin}/files/personal-data/overview.pdf` : null,
    };
  },
  requestRightOfAccess: (_: object, context: Context) => {
    // Overwrites an earlier request, so the minute and the two weeks start again.
    requests.set(registered(context).sub, { requestedAt: now().toISOString() });
    return { result: true };
  },
  accountDeleted: (_: object, context: Context) => {
    const { sub, registered: hasAccount } = signedIn(context);
    // A registered account is scheduled for deletion; for anyone else signed in, forget runs
    // within this call.
    if (hasAccount) scheduleDeletion(sub);
    else forget(sub);
    return { isAccepted: true };
  },
};
