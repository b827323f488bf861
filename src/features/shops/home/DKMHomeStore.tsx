import { useMemo } from 'react';
import { CrowdIndicator } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import type { Brand } from '../brand';
import { StoreSelectionBanner } from './StoreSelectionBanner';

/** The customer's store, and how busy it is. */
export function DKMHomeStore({ brand }: { brand: Brand }) {
  const { t } = useTranslation();
  const { preferredStoreID } = brand.preferredStore;
  const tracking = useMemo(
    () => ({
      preferredStoreID,
      name: 'dkm store occupancy barometer',
      type: 'store occupancy barometer',
    }),
    [preferredStoreID],
  );
  return (
    <>
      <StoreSelectionBanner brand={brand} />
      {preferredStoreID && (
        <CrowdIndicator
          placeId={preferredStoreID}
          title={t('dkm:Stores.CrowdIndicator.Title')}
          tracking={{ ...tracking, preferredStoreID }}
        />
      )}
    </>
  );
}
