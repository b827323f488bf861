/*
 * Fetches the customer's warranties and turns them into titled sections for a list. The data
 * passes through three steps: the query, a filter by store on the device, and the grouping by
 * whether the warranty still holds. The loading and error state comes from the same query and is
 * returned next to the sections.
 */
import { useMemo } from 'react';
import type { GetDigitalWarrantiesQuery, GetDigitalWarrantiesQueryVariables } from '@/api/schema';
import { useCreateQuery } from '@/app/cache/useCreateQuery';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useIsEmailConfirmed } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { getDigitalWarrantiesDocument } from '../../operations';
import { DIGITAL_WARRANTIES_KEYS } from '../digitalDocumentKeys';
import { documentError } from '../documentError';
import type { DocumentFilter } from '../documentFilter';
import { getDocumentState } from '../getDocumentState';
import { ofStore } from '../ofStore';
import { groupAndSortWarranties } from './groupAndSortWarranties';

export type DigitalWarranty = NonNullable<GetDigitalWarrantiesQuery['digitalWarranties']>[number];

/**
 * The store type is split off from the query's variables. It never reaches the request, so another
 * store only filters what has been fetched.
 */
type Filter = GetDigitalWarrantiesQueryVariables & Pick<DocumentFilter, 'storeType'>;

/** The warranties of what was bought with the card: those that hold, and those that are over. */
export function useDigitalWarranties({ storeType, ...variables }: Filter) {
  const { t } = useTranslation();
  const hasDigitalWarranties = useFeatureFlag('digitalWarranties');
  const isRegistered = useIsUserRegistered();
  const isEmailConfirmed = useIsEmailConfirmed();
  // Nothing is requested until the feature is on, the user is registered and the email is
  // confirmed.
  const query = useCreateQuery({
    document: getDigitalWarrantiesDocument,
    queryKey: DIGITAL_WARRANTIES_KEYS.digitalWarranties,
    variables,
    enabled: hasDigitalWarranties && isRegistered && isEmailConfirmed,
    meta: { error: documentError },
  });
  const all = query.data?.digitalWarranties;
  const warranties = useMemo(() => ofStore(all, storeType), [all, storeType]);
  // Grouping yields the fixed titles Valid and Expired, which complete the translation key here. A
  // new translation function rebuilds the sections.
  const digitalWarranties = useMemo(
    () =>
      groupAndSortWarranties(warranties).map(({ title, data }) => ({
        title: t(`Profile.Warranties.Overview.SectionBreakValue.${title}`),
        data,
      })),
    [warranties, t],
  );
  // The number counts single warranties after the store filter, not sections: three valid and two
  // expired give 5.
  return {
    ...getDocumentState(query),
    digitalWarranties,
    numberOfWarranties: warranties.length,
  };
}
