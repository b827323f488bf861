/*
 * Turns the filter into a list of names and categories for analytics, one entry per filter that is
 * set. The filter screen sends this list and compares its length with the one it began with.
 */
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import type { DocumentFilter } from '../digital/documentFilter';

/** The filters as analytics names them. */
export function useReceiptsAndWarrantiesFiltersToTrack(filter: DocumentFilter) {
  const { t } = useTranslation();
  const { storeType, minAmount, maxAmount, fromDate, toDate } = filter;
  const amount = t('Profile.Receipts.Overview.Digital.Filter.Amount.SectionHeader');
  const date = t('Profile.Receipts.Overview.Digital.Filter.Date.SectionHeader');
  // An entry whose name is undefined, empty or 0 drops out at the end. With a `minAmount` of '20'
  // and no `maxAmount`, '20' stays and the entry for the maximum goes.
  return [
    {
      name: storeType,
      category: t('Profile.Receipts.Overview.Digital.Filter.Shop.SectionHeader'),
    },
    {
      name: maxAmount && String(maxAmount),
      category: `${amount} ${t('Profile.Receipts.Overview.Digital.Filter.Amount.Max.Label')}`,
    },
    {
      name: minAmount && String(minAmount),
      category: `${amount} ${t('Profile.Receipts.Overview.Digital.Filter.Amount.Min.Label')}`,
    },
    {
      name: toDay(fromDate),
      category: `${date} ${t('Profile.Receipts.Overview.Digital.Filter.Date.From.Label')}`,
    },
    {
      name: toDay(toDate),
      category: `${date} ${t('Profile.Receipts.Overview.Digital.Filter.Date.To.Label')}`,
    },
  ].filter(({ name }) => name);
}

/**
 * Leaves out the time of day that the filter's texts carry.
 */
const toDay = (moment?: string) => formatDate(moment, { format: 'yyyy-MM-dd' });
