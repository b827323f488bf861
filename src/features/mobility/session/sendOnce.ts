import { judge } from '@/app/cache/changes/judge';
import { doOnce } from '@/app/cache/doOnce';

/** In milliseconds. Later nobody waits at the pump any more, and nothing may begin there. */
const PATIENCE = 30_000;

type Answered<Answer> = { answer: Answer } | { refusal: unknown };

/**
 * Sends a start or a stop until the server has answered it. Repeating one does no harm: a pump or plug that has begun
 * for this device answers with the session that runs there.
 */
export async function sendOnce<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const ask = async (): Promise<Answered<Answer>> => {
    try {
      return { answer: await send() };
    } catch (error) {
      if (judge(error) !== 'refused') throw error;
      return { refusal: error };
    }
  };
  const giveUpAt = Date.now() + PATIENCE;
  const outcome = await doOnce(ask, async () => (Date.now() < giveUpAt ? ask() : undefined));
  if ('refusal' in outcome) throw outcome.refusal;
  return outcome.answer;
}
