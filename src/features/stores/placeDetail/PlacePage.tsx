/*
 * Loads a place by its id and chooses between the place itself, a spinner and a failure with a
 * retry.
 */
import type { ComponentProps } from 'react';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Offline } from '@/ui/states/Offline';
import { usePlaceDetail } from '../data/usePlaceDetail';
import { FoundPlace } from './FoundPlace';

type Props = Omit<ComponentProps<typeof FoundPlace>, 'place'> & { placeId: string };

/** All about a place of which the id is known. */
export function PlacePage({ placeId, ...props }: Props) {
  const { place, isLoading, isFetching, refetch } = usePlaceDetail({ placeId });
  // Data goes before the loading flags, so a place already found stays on screen during a refetch.
  // It needs both address and coordinates to count as found.
  if (place?.address && place.geoCoordinates) return <FoundPlace place={place} {...props} />;
  // isFetching brings the spinner back during a retry.
  return (
    <Offline.State>
      {isLoading || isFetching ? <ActivityIndicator /> : <FailureState onRetry={refetch} />}
    </Offline.State>
  );
}
