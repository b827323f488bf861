import { isPhone } from '@/app/device/windowSize';
import { COLUMN_WIDTH } from '@/theme/column';
import { Metrics } from '@/theme/metrics';

/** The widths of the drawings that skeletons are copied from. */
const DESIGN_WIDTH = isPhone ? 375 : 744;

/** Stretches a width of the design to this screen. */
export const mapWidth = (designWidth: number) => (designWidth / DESIGN_WIDTH) * Metrics.width;

/** The same for what stands in a column. */
export const mapColumnWidth = (designWidth: number) => (designWidth / DESIGN_WIDTH) * COLUMN_WIDTH;
