import { readChannels } from './colorChannels';

/**
 * The brands' tints and the grounds of warnings are light in the dark scheme too, but the words on them are light
 * there as well: such a ground becomes a shade of itself. Strong colours stay.
 */
export function shadeInDark(ground: string, isDark: boolean) {
  const [red, green, blue] = readChannels(ground);
  const isTint = (red + green + blue) / 3 > 200;
  return isDark && isTint ? `rgba(${red}, ${green}, ${blue}, 0.2)` : ground;
}
