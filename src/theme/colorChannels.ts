/** Red, green and blue of a colour of the palettes, from 0 to 255. */
export const readChannels = (color: string): [red: number, green: number, blue: number] => {
  const [red = 0, green = 0, blue = 0] =
    /^rgba?\((.*)\)$/.exec(color)?.[1]?.split(',').map(Number) ?? [];
  return [red, green, blue];
};
