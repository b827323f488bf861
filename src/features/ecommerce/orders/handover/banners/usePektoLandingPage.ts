import type { PektoLandingPageQuery } from '@/api/schema';
import { getAnswerState } from '@/app/cache/getAnswerState';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { isNotNullish } from '@/app/helpers/values';
import { pektoLandingPageDocument } from '../../operations';
import { PEKTO_LANDING_PAGE_KEYS } from '../queryKeys';

export type PektoLandingPageItem = NonNullable<
  NonNullable<PektoLandingPageQuery['pektoLandingPage']>[number]
>;

const selectItems = (data: PektoLandingPageQuery): PektoLandingPageItem[] | undefined =>
  data.pektoLandingPage?.filter(isNotNullish);

/** The blocks of a page that the editors have made. */
export function usePektoLandingPage({ landingPageId }: { landingPageId: string }) {
  const query = useCreateQuery({
    document: pektoLandingPageDocument,
    queryKey: PEKTO_LANDING_PAGE_KEYS.pektoLandingPage,
    variables: { landingPageId },
    select: selectItems,
  });
  return { data: query.data, ...getAnswerState(query) };
}
