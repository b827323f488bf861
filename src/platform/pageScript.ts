export type PageValues = Readonly<Record<string, string | boolean | null>>;

/**
 * Code that sets global variables in a page. With an origin, the page itself looks whether it comes from there:
 * another one may have taken its place in the meantime.
 */
export function writePageScript(values: PageValues, origin?: string): string {
  const give = `Object.assign(window, ${JSON.stringify(values)});`;
  const condition =
    origin === undefined ? '' : `if (location.origin === ${JSON.stringify(origin)}) `;
  return `${condition}${give} true;`;
}
