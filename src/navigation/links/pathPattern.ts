import { escapeForPattern } from '@/app/text/escapeForPattern';

/** Registered paths may have gaps: "home/recipe/:recipeId". Each takes one part between slashes. */
const PARAMETER = /:([^/]+)/g;

export const hasParameters = (path: string) => path.includes(':');

const toPattern = (path: string, start: string, end: string) =>
  new RegExp(
    start +
      path
        .split(PARAMETER)
        // The names stand between the fixed texts.
        .map((part, index) => (index % 2 ? `(?<${part}>[^/?#]+)` : escapeForPattern(part)))
        .join('') +
      end,
    'i',
  );

const PATH_END = '(?=[/?#]|$)';

/** A path with gaps has to end where a part of the candidate ends; any other one may stand anywhere in it. */
export const matchesSomewhere = (path: string, candidate: string): boolean =>
  hasParameters(path) ? toPattern(path, '', PATH_END).test(candidate) : candidate.includes(path);

/** Whether a path with gaps stands for the other one as well: "favorites/:shop" for "favorites/dkm". */
export function covers(path: string, other: string): boolean {
  const parts = path.split('/');
  const others = other.split('/');
  return (
    parts.length === others.length &&
    parts.every((part, index) => part.startsWith(':') || part === others[index])
  );
}

export const findParameters = (path: string, candidate: string): Record<string, string> => ({
  ...toPattern(path, '', PATH_END).exec(candidate)?.groups,
});

/** Values go in as they are. */
export const fillIn = (path: string, values: Readonly<Record<string, string | number>>): string =>
  Object.entries(values).reduce(
    (filled, [name, value]) => filled.replace(`:${name}`, () => String(value)),
    path,
  );
