import { useState } from 'react';
import type { ServiceType } from '@/api/schema/enums';
import type { HandoverWindow, TimeSlot } from './chosenWindow';
import { findChoice, type Tap } from './findChoice';
import { usePektoGetAvailableHandoverWindows } from './usePektoGetAvailableHandoverWindows';

/** Where the groceries are handed over: the point of the basket, or one that was chosen for a changed order. */
export type PointOfWindow = {
  id: string;
  name?: string | null;
  serviceType?: ServiceType | null;
  timeSlotDate?: string | null;
  timeSlotStart?: string | null;
  timeSlotEnd?: string | null;
};

type Options = {
  selectedHandoverPoint: PointOfWindow | null | undefined;
  selectedZipCode: string | null | undefined;
};

/** The days of a point, and the customer's choice among them until it is confirmed. */
export function useSelectedHandoverWindow({ selectedHandoverPoint, selectedZipCode }: Options) {
  const {
    handoverWindows,
    isLoading: isLoadingHandoverWindows,
    isError,
    refetch: refetchHandoverWindows,
  } = usePektoGetAvailableHandoverWindows({
    handoverPointId: selectedHandoverPoint?.id,
    handoverServiceType: selectedHandoverPoint?.serviceType,
    zipCode: selectedZipCode,
  });

  // Another point or another reservation begins anew.
  const { id, serviceType, timeSlotDate, timeSlotStart } = selectedHandoverPoint ?? {};
  const place = [id, serviceType, timeSlotDate, timeSlotStart, selectedZipCode].join(' ');
  const [tapped, setTapped] = useState<Tap & { place: string }>();
  const tap = tapped?.place === place ? tapped : undefined;
  const { window, slot } = findChoice(handoverWindows, selectedHandoverPoint, tap);

  const reservedIndex = handoverWindows.findIndex(({ date }) => date === timeSlotDate);
  return {
    handoverWindows,
    isLoadingHandoverWindows,
    hasFailedHandoverWindows: isError && handoverWindows.length === 0,
    refetchHandoverWindows,
    selectedHandoverWindow: window,
    selectedHandoverWindowIndex: reservedIndex < 0 ? null : reservedIndex,
    selectedTimeSlot: slot,
    handleHandoverWindowChange: ({ date }: HandoverWindow) => setTapped({ place, date }),
    setSelectedTimeSlot: ({ start, end }: TimeSlot) =>
      window && setTapped({ place, date: window.date, start, end }),
  };
}
