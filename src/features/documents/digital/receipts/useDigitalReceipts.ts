/*
 * Fetches the digital receipts, narrows them to the chosen store type and groups them by month.
 * The count is taken after narrowing and before grouping, so with 12 receipts of which 3 match, it
 * is 3.
 */
import { useMemo } from 'react';
import type { GetDigitalReceiptsQuery, GetDigitalReceiptsQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useIsEmailConfirmed } from '@/features/profile';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getDigitalReceiptsDocument } from '../../operations';
import { DIGITAL_RECEIPTS_KEYS } from '../digitalDocumentKeys';
import { documentError } from '../documentError';
import type { DocumentFilter } from '../documentFilter';
import { getDocumentState } from '../getDocumentState';
import { groupAndSortReceipts } from '../groupAndSortReceipts';
import { ofStore } from '../ofStore';

export type DigitalReceipt = NonNullable<GetDigitalReceiptsQuery['digitalReceipts']>[number];

type Filter = GetDigitalReceiptsQueryVariables & Pick<DocumentFilter, 'storeType'>;

/** What the tills have sent, by month. */
export function useDigitalReceipts({ storeType, ...variables }: Filter) {
  const { locale } = useAppLanguage();
  const hasDigitalReceipts = useFeatureFlag('digitalReceipts');
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  // The flag, the registration and the confirmed email must all hold before a request goes out.
  // Until there is data, the hook gives no sections and a count of 0.
  const query = useCreateQuery({
    document: getDigitalReceiptsDocument,
    queryKey: DIGITAL_RECEIPTS_KEYS.digitalReceipts,
    variables,
    enabled: hasDigitalReceipts && isRegistered && isEmailConfirmed,
    meta: { error: documentError },
  });
  const all = query.data?.digitalReceipts;
  // Filtering makes a new array each time. Without this memo the grouping below would run again on
  // each render and hand the list new sections.
  const receipts = useMemo(() => ofStore(all, storeType), [all, storeType]);
  return {
    ...getDocumentState(query),
    digitalReceipts: useMemo(() => groupAndSortReceipts(receipts, locale), [receipts, locale]),
    numberOfReceipts: receipts.length,
  };
}
