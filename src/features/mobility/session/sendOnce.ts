import { RefusedError } from '@/app/cache/changes/judge';
import { doOnce, doUntilAnswered, InDoubtError } from '@/app/cache/doOnce';

/** In milliseconds. Later nobody waits at the pump any more, and nothing may begin there. */
const PATIENCE = 30_000;

/** In milliseconds. A slow server has released the pump by then, or it never will. */
export const LONGEST_START = 15_000;

/** From the press: a phone that slept meanwhile hears of the lost answer when it is taken out of the pocket. */
function noteThePress() {
  const pressedAt = Date.now();
  return { pressedAt, isLate: () => Date.now() - pressedAt >= PATIENCE };
}

/**
 * Sends a start or a stop again when its answer is lost, for as long as the customer waits for it. Repeating one does no
 * harm: a plug that has begun for this device answers with the session that runs there.
 */
export async function sendOnce<Answer>(send: () => Promise<Answer>): Promise<Answer> {
  const { isLate } = noteThePress();
  const tooLate = new RefusedError('Nobody waits for it any more');
  try {
    return await doUntilAnswered(async () => {
      if (isLate()) throw tooLate;
      return send();
    });
  } catch (error) {
    throw error === tooLate ? new InDoubtError() : error;
  }
}

/** For a pump, which can be looked up: it is sent only this once. */
export async function sendAndFind<Answer extends object>(
  send: () => Promise<Answer>,
  find: () => Promise<Answer | undefined>,
): Promise<Answer> {
  const { pressedAt, isLate } = noteThePress();
  const answer = await doOnce<Answer, Answer | 'too late'>(
    send,
    async () => (isLate() ? 'too late' : find()),
    { overAt: pressedAt + LONGEST_START },
  );
  if (answer === 'too late') throw new InDoubtError();
  return answer;
}
