import type { PektoPromotionsForYouFragment } from '@/api/schema';

type Answer = { pektoProductSearchBySearchTerm?: PektoPromotionsForYouFragment | null };

/** All searches among promotions answer alike. */
export const getSearchPage = ({ pektoProductSearchBySearchTerm }: Answer) =>
  pektoProductSearchBySearchTerm;
