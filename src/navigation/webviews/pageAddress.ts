import { env } from '@/app/buildSettings';
import { useStore } from '@/app/store/useStore';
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

/**
 * Takes the customer's token out of the headers unless the address belongs to our own back end: where a page's
 * address comes from a link, anybody may have written it.
 */
export function keepCredentialsAtHome(
  address: string,
  headers: Record<string, string>,
): Record<string, string> {
  const { api, gateway } = env.hosts[useStore.getState().apiEnv];
  const isHome = [api, gateway].some((host) => getOrigin(host) === getOrigin(address));
  if (isHome) return headers;
  const { authorization: _, ...others } = headers;
  return others;
}
