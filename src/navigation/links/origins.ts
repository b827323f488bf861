import { escapeForPattern } from '@/app/text/escapeForPattern';

/** "https://host:port" of a web page's address; nothing for any other text. */
export function getOrigin(address: string): string | undefined {
  try {
    const { protocol, host } = new URL(address);
    return /^https?:$/.test(protocol) && host ? `${protocol}//${host}` : undefined;
  } catch {
    return undefined;
  }
}

const toPattern = (allowed: string) =>
  new RegExp(`^${escapeForPattern(allowed).replace('\\*\\.', '([a-z0-9-]+\\.)+')}$`, 'i');

/**
 * Compares whole origins, where a comparison of beginnings would let "https://host.elsewhere" pass for
 * "https://host". "https://*.host" stands for all sites below that host, without the host itself.
 */
export const isAllowedOrigin = (origin: string | undefined, allowed: readonly string[]): boolean =>
  origin !== undefined && allowed.some((each) => toPattern(each).test(origin));
