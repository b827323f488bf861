/*
 * Collects, once at import, the colour pairs that expectAccessible lets pass. They are compared as
 * text, so the spelling has to be the same as in its reports.
 */
import { readFileSync } from 'node:fs';
import { baseTheme, brandThemes, darkTheme, lightTheme } from '../src/theme/colorSets';

const ROW = /^\| (\w+) +\| (light|dark) +\| `(\w+)` +\| `(\w+)`/gm;

/**
 * Turns "rgb(129, 141, 165)" into "#818da5"; a fourth number, for opacity, is dropped.
 */
const toHex = (color = '') =>
  `#${(color.match(/\d+/g) ?? [])
    .slice(0, 3)
    .map((part) => Number(part).toString(16).padStart(2, '0'))
    .join('')}`;

/** The pairs of text and ground that the theme's README admits to, as "#818da5 #ffffff". */
export const FAINT_PAIRS = new Set(
  [...readFileSync('src/theme/README.md', 'utf8').matchAll(ROW)].map(
    ([, brand = '', scheme, text = '', ground = '']) => {
      // Later sets win: the scheme over the brand, the brand over the base.
      const colours: Record<string, string> = {
        ...baseTheme,
        ...(brandThemes as Record<string, object>)[brand],
        ...(scheme === 'dark' ? darkTheme : lightTheme),
      };
      return `${toHex(colours[text])} ${toHex(colours[ground])}`;
    },
  ),
);
