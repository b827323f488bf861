import { readChannels } from './colorChannels';
import type { ThemeColors } from './theme';

/** Below this brightness black can't be read. */
const DEEP = 115;

/** White, or in the dark scheme black where the ground is bright enough for it. */
export function getWordsOn(
  ground: string,
  { colorNeutral000, colorNeutral999 }: ThemeColors,
  isDark: boolean,
): string {
  const [red, green, blue] = readChannels(ground);
  const brightness = 0.21 * red + 0.72 * green + 0.07 * blue;
  return isDark && brightness < DEEP ? colorNeutral999 : colorNeutral000;
}
