import { judge } from '@/app/cache/changes/judge';

/**
 * Orders are placed, changed and cancelled once or not at all. When the answer is lost, nothing is sent again: `find`
 * looks at the server for what should have come of it. Nothing found, or nobody there to ask: it counts as failed.
 */
export async function doOnce<Result, Found = Result>(
  act: () => Promise<Result>,
  find: () => Promise<Found | undefined>,
): Promise<Result | Found> {
  try {
    return await act();
  } catch (error) {
    if (judge(error) !== 'unanswered') throw error;
    const found = await find().catch(() => undefined);
    if (found === undefined) throw error;
    return found;
  }
}
