/** A colour that the page tells, written as the palettes write it. */
export const toRgba = (color: string) =>
  color.replace(/^rgb\((.*)\)$/, 'rgba($1, 1)').replace('1.00)', '1)');
