import { env } from '@/app/buildSettings';
import { getOrigin } from '../links/origins';

/**
 * The address of a page that may be shown inside the app: always over https, but for the local back end.
 * Nothing for a text that is no such address.
 */
export function toPageAddress(text: string): string | undefined {
  const origin = getOrigin(text);
  if (!origin) return undefined;
  return origin === getOrigin(env.localBackend) ? text : text.replace(/^http:/i, 'https:');
}
