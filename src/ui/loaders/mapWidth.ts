import { isPhone } from '@/app/device/windowSize';
import { Metrics } from '@/theme/metrics';

/** The widths of the drawings that skeletons are copied from. */
const DESIGN_WIDTH = isPhone ? 375 : 744;

/** Stretches a width of the design to this screen. */
export const mapWidth = (designWidth: number) => (designWidth / DESIGN_WIDTH) * Metrics.width;
