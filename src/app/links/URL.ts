import { APP_SCHEME } from '../configuration/appConstants';

const WEB_SCHEMES = ['http://', 'https://'];

/** The only kinds of links that the app opens. */
export const SUPPORTED_URL_SCHEMES = [
  ...WEB_SCHEMES,
  'tel:',
  'mailto:',
  'geo:',
  'itms-apps://',
  'market://',
  'bepbcmc://',
  APP_SCHEME,
];

const startsWithAny = (link: string, schemes: string[]) =>
  schemes.some((scheme) => link.startsWith(scheme));

const trimTrailingSlash = (text: string) => text.replace(/\/$/, '');

/** Takes a link apart and puts it together. Hides the platform's class of this name, which it builds on. */
export const URL = {
  hasWebScheme: (link: string) => startsWithAny(link, WEB_SCHEMES),

  hasScheme: (link: string) => startsWithAny(link, SUPPORTED_URL_SCHEMES),

  /** Fails for a text that is no link, as do `removeSearchParams` and `getPath`. */
  hostname: (link: string) => new globalThis.URL(link).hostname,

  /** One slash between the parts, whatever they begin and end with. A base without a scheme gets "https://". */
  join(base: string, ...parts: string[]): string {
    const scheme = SUPPORTED_URL_SCHEMES.find((each) => base.includes(each)) ?? 'https://';
    const pieces = [base.replace(scheme, ''), ...parts].flatMap((part) => part.split('/'));
    const link = scheme + pieces.filter((piece) => piece !== '').join('/');
    if (!link.includes('?')) return link;
    const url = new globalThis.URL(link);
    url.pathname = trimTrailingSlash(url.pathname);
    return url.toString();
  },

  trimTrailingSlash,

  removeSearchParams(link: string): string {
    const url = new globalThis.URL(link);
    url.search = '';
    return trimTrailingSlash(url.toString());
  },

  /** "/a/b?x=1" */
  getPath(link: string): string {
    const { pathname, search } = new globalThis.URL(link);
    return pathname + search;
  },
};
