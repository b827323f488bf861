/** Phones have no keyboard that presses what appears. */
export const ignorePressedKeys = () => () => undefined;
