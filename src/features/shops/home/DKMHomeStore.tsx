/*
 * Binds the customer's preferred store of the main brand to the selection banner and to the crowd
 * indicator.
 */
import { useMemo } from 'react';
import { CrowdIndicator, useDKMPreferredStore } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { StoreSelectionBanner } from './StoreSelectionBanner';

export const DKMStoreSelectionBanner = () => (
  <StoreSelectionBanner brand="dkm" preferredStore={useDKMPreferredStore()} />
);

/** How busy the customer's store is. */
export function DKMHomeCrowdIndicator() {
  const { preferredStoreID } = useDKMPreferredStore();
  // The store ID is a wrapped answer: its value may be read only once is equals 'some'. In other
  // states nothing is drawn. The split also lets CrowdOfStore take a plain string.
  return preferredStoreID.is === 'some' ? <CrowdOfStore placeId={preferredStoreID.value} /> : null;
}

function CrowdOfStore({ placeId }: { placeId: string }) {
  const { t } = useTranslation();
  // Keeps the same tracking object until the store changes, so a render alone doesn't look like
  // new tracking data.
  const tracking = useMemo(
    () => ({
      preferredStoreID: placeId,
      name: 'dkm store occupancy barometer',
      type: 'store occupancy barometer',
    }),
    [placeId],
  );
  return (
    <CrowdIndicator
      placeId={placeId}
      title={t('dkm:Stores.CrowdIndicator.Title')}
      tracking={tracking}
    />
  );
}
