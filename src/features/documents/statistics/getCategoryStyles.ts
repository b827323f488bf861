import type { CategoryStyles } from '@/ui/charts/barChartStyles';
import { isFirstCategory } from '@/ui/charts/barGeometry';

/** The current month stands out; one without purchases is grey. */
export const getCategoryStyles: CategoryStyles = (data, emptyCategories, { colors }) => {
  const pick = (others: string) => (category: string) => {
    if (emptyCategories.includes(category)) return colors.colorNeutral300;
    return isFirstCategory(category, data) ? colors.colorPrimary500 : others;
  };
  return { fillColor: pick(colors.colorPrimary300), categoryColor: pick(colors.colorPrimary400) };
};
