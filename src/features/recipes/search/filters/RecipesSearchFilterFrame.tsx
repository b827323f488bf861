import { useHiddenTabBar } from '@/navigation/tabs/useHiddenTabBar';
import type { Frame } from '@/navigation/registry';

/** The filters take the whole display. */
export const RecipesSearchFilterFrame: Frame = ({ Stack }) => {
  useHiddenTabBar();
  return <Stack />;
};
