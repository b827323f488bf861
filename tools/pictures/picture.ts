export type Picture = {
  /** Below `src/common/assets/`. */
  file: string;
  /** In points. */
  width: number;
  height: number;
  /**
   * How many pixels a point gets. A list writes one file per density, for pictures drawn at their own size;
   * a single number writes one large file, for pictures that fill a frame.
   */
  density: number | number[];
  draw: () => string;
};

export const OWN_SIZE = [1, 3];
