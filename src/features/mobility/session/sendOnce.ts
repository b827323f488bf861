import { judge } from '@/app/cache/changes/judge';
import { doOnce, InDoubtError } from '@/app/cache/doOnce';

/** In milliseconds. Later nobody waits at the pump any more, and nothing may begin there. */
const PATIENCE = 30_000;

type Answered<Answer> = { answer: Answer } | { refusal: unknown };

/**
 * Sends a start or a stop again when its answer is lost, for as long as the customer waits for it. Repeating one does no
 * harm: a pump or plug that has begun for this device answers with the session that runs there.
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
  // From the press: a phone that slept meanwhile hears of the lost answer when it is taken out of the pocket.
  const pressedAt = Date.now();
  const outcome = await doOnce(ask, async () =>
    Date.now() - pressedAt < PATIENCE ? ask() : { refusal: new InDoubtError() },
  );
  if ('refusal' in outcome) throw outcome.refusal;
  return outcome.answer;
}
