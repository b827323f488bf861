import type { ChosenWindow } from './chosenWindow';
import { reserveWindow } from './reserveWindow';
import { useChangeWindow } from './useChangeWindow';

/** For flows in which a reservation is one step of several: fails when there is none, and leaves it to them to say so. */
export function useReserveWindow() {
  const reserve = useChangeWindow(reserveWindow);
  return (wanted: ChosenWindow) =>
    new Promise<void>((resolve, reject) => {
      void reserve(wanted, { onSuccess: resolve, onFailure: reject });
    });
}
