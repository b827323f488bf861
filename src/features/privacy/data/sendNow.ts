import { judge, RefusedError } from '@/app/cache/changes/judge';

/** In milliseconds: the customer still looks at what they have agreed to. */
const NOW = 15_000;

type Consent = {
  /** In milliseconds. */
  madeAt: number;
  send: () => Promise<unknown>;
  /** Asks the server, in case only its answer was lost. */
  isGiven: () => Promise<boolean>;
};

/**
 * A withdrawal may wait for the network as long as it takes; a consent is given now or not at all. Both are sent as
 * changes of one line, so that no withdrawal can come after the consent that followed it.
 */
export async function sendNow({ madeAt, send, isGiven }: Consent): Promise<void> {
  if (Date.now() - madeAt > NOW) throw new RefusedError();
  try {
    await send();
  } catch (error) {
    if (judge(error) === 'refused') throw error;
    if (!(await isGiven().catch(() => false))) throw new RefusedError();
  }
}
