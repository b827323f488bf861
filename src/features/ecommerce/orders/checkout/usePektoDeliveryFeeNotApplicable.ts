import type { PektoYComRegDeliveryFeeNotApplicableQuery } from '@/api/schema';
import type { ServiceType } from '@/api/schema/enums';
import { type Answer, toAnswer } from '@/app/cache/answer';
import { createQueryKey } from '@/app/cache/queryKeys';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { pektoYComRegDeliveryFeeNotApplicableDocument } from '../operations';

const NONE: ServiceType[] = [];

const selectServiceTypes = (data: PektoYComRegDeliveryFeeNotApplicableQuery) =>
  (data.pektoYComRegDeliveryFeeNotApplicable?.serviceTypes as ServiceType[] | null) ?? NONE;

const KEY = createQueryKey<PektoYComRegDeliveryFeeNotApplicableQuery>({
  name: 'pektoDeliveryFeeNotApplicable',
  languageAware: true,
});

/** The kinds of handover that are free of delivery cost. */
export const usePektoDeliveryFeeNotApplicable = (): Answer<ServiceType[]> =>
  toAnswer(
    useCreateQuery({
      document: pektoYComRegDeliveryFeeNotApplicableDocument,
      queryKey: KEY,
      select: selectServiceTypes,
    }),
  );
