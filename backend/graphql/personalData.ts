import { now } from '../control/state.ts';
import { DAY } from '../world/localTime.ts';
import { saved } from '../world/saved.ts';
import { registered, type Context } from './context.ts';

const MINUTE = 60_000;

/** Making the overview takes a minute here; it can then be fetched for thirty days. */
const requests = saved<{ requestedAt: string | null }>('right-of-access', () => ({
  requestedAt: null,
}));

export const personalDataResolvers = {
  rightOfAccessStatus: (_: object, context: Context) => {
    const { requestedAt } = requests.get(registered(context).sub);
    if (requestedAt === null) return { requestStatus: 'idle' };
    const since = Date.parse(requestedAt) + MINUTE;
    const until = since + 30 * DAY;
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
    requests.set(registered(context).sub, { requestedAt: now().toISOString() });
    return { result: true };
  },
  accountDeleted: (_: object, context: Context) => ({ isAccepted: Boolean(registered(context)) }),
};
