import { Metrics } from '@/theme/metrics';

/** The empty space under a sheet's handle. What is laid out around a sheet adds it to the content's height. */
export const BOTTOMSHEET_HANDLE_SPACER = 1.5 * Metrics.gridSize;
