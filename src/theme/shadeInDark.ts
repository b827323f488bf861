/**
 * The brands' tints and the grounds of warnings are light in the dark scheme too, but the words on them are light
 * there as well: such a ground becomes a shade of itself. Strong colours stay.
 */
export function shadeInDark(ground: string, isDark: boolean) {
  const [red = 0, green = 0, blue = 0] =
    /^rgba?\((.*)\)$/.exec(ground)?.[1]?.split(',').map(Number) ?? [];
  const isTint = (red + green + blue) / 3 > 200;
  return isDark && isTint ? `rgba(${red}, ${green}, ${blue}, 0.2)` : ground;
}
