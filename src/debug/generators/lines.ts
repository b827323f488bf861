/**
 * Indents generated lines by two spaces a level, and puts wildcards in place of path parameters.
 */
export const indentLine = (line: string, { indentLevel }: { indentLevel: number }): string =>
  '  '.repeat(indentLevel) + line;

/** "home/recipe/:recipeId" → "home/recipe/*" */
export const replacePathId =
  (wildcard: string) =>
  (path: string): string =>
    path.replace(/\/:[^/]*/g, () => `/${wildcard}`);
