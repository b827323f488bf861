import type { Theme } from '@/theme/theme';
import { isFirstCategory, type DataPoint } from './barGeometry';

/** The colours of a chart: `fillColor` takes the `x` of a bar, `categoryColor` the position of a label as text. */
export type CategoryStyles = (
  data: readonly DataPoint[],
  emptyCategories: readonly string[],
  theme: Theme,
) => { categoryColor: (category: string) => string; fillColor: (category: string) => string };

/** For hours as categories ("0" to "23"): a chart of today stresses the hour that it is now, here or elsewhere. */
export const barChartStyles =
  (isToday: boolean, getHour = () => new Date().getHours()): CategoryStyles =>
  (data, emptyCategories, { colors }) => ({
    fillColor: (category) => {
      if (emptyCategories.includes(category)) return colors.colorNeutral300;
      const isNow = isToday && category === String(getHour());
      return isNow ? colors.colorPrimary500 : colors.colorPrimary200;
    },
    categoryColor: (category) => {
      if (emptyCategories.includes(category)) return colors.colorNeutral300;
      return isFirstCategory(category, data) ? colors.colorPrimary500 : colors.colorPrimary400;
    },
  });
