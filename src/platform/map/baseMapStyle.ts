/** How the base map looks, by zoom level. */
export const COLOURS = {
  land: '#f7f8fb',
  water: '#c9dfee',
  river: '#b4d3e8',
  border: '#a9b0c0',
  province: '#d3d8e3',
  town: '#d8dbe5',
  name: '#4a5268',
  waterName: '#5f8fb3',
};

type Steps = readonly (readonly [fromZoom: number, value: number])[];

export const valueAt = (zoom: number, steps: Steps) =>
  steps.findLast(([from]) => zoom >= from)?.[1] ?? 0;

/** In pixels. Nothing is drawn at 0. */
export const LINE_WIDTHS = {
  border: [
    [0, 1],
    [9, 1.4],
    [12, 2],
  ],
  province: [
    [0, 0.8],
    [10, 1.2],
    [12, 0],
  ],
  river: [
    [0, 1.2],
    [9, 2],
    [11, 3.5],
    [13, 6],
  ],
  // Too coarse to be seen from near.
  lake: [
    [0, 1],
    [12, 0],
  ],
} as const satisfies Record<string, Steps>;

/** Built-up ground is a haze that fades when one comes near. */
export const HAZE_BLUR: Steps = [
  [0, 1.5],
  [9, 3],
  [10, 7],
  [11, 13],
  [12, 22],
];
export const HAZE_OPACITY: Steps = [
  [0, 1],
  [11, 0.7],
  [12, 0.4],
  [13, 0],
];

/** Of places, by rank; the largest have rank 1. */
export const NAME_SIZES = [0, 16, 14, 13, 12.5, 12, 11.5, 11];
export const NAMED_FROM_ZOOM = [0, 7, 7, 8, 9, 10, 11, 12];
