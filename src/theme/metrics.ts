import { windowAtStart } from '@/app/device/windowSize';

/** The window is measured once: turning the device or resizing the browser changes none of these. */
const { width, height } = windowAtStart;

const GRID_SIZE = 8;

export const Metrics = {
  width,
  height,
  gridSize: GRID_SIZE,
  isSmallScreen: height <= 700,
  opacityFactorLight: 0.5,
  opacityFactorDark: 0.8,
} as const;

export const DIMENSIONS = {
  metrics: { gridSize: GRID_SIZE, height, width },
  spacing: {
    xxs: GRID_SIZE / 4,
    xs: GRID_SIZE / 2,
    s: GRID_SIZE,
    sm: GRID_SIZE * 1.5,
    m: GRID_SIZE * 2,
    l: GRID_SIZE * 3,
    xl: GRID_SIZE * 4,
    xxl: GRID_SIZE * 5,
  },
  borderRadius: {
    xs: GRID_SIZE * 0.5,
    s: GRID_SIZE * 0.75,
    m: GRID_SIZE,
    l: GRID_SIZE * 1.25,
    xxl: GRID_SIZE * 4,
    max: 100,
  },
} as const;
