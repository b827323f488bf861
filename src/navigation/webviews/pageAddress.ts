import { env } from '@/app/buildSettings';
import { getOrigin } from '../links/origins';

/** The local back end, and the pages that others have on the same machine. */
const isLocal = (origin: string) =>
  origin === getOrigin(env.localBackend) ||
  (env.API === 'Local' && origin.startsWith('http://127.0.0.1:'));

/**
 * The address of a page that may be shown inside the app: always over https, but for the developer's own machine.
 * Nothing for a text that is no such address.
 */
export function toPageAddress(text: string): string | undefined {
  const origin = getOrigin(text);
  if (!origin) return undefined;
  return isLocal(origin) ? text : text.replace(/^http:/i, 'https:');
}
