/*
 * Turns a bottom sheet into a promise, so that a save can wait for the customer's choice in the
 * middle of its work. Accepting resolves it with the address; cancelling, or the sheet going away,
 * resolves it with undefined.
 */
import { useCallback } from 'react';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { AddressValues } from './addressFields';
import { AddressSuggestionsSheet } from './AddressSuggestionsSheet';

/** Lets the customer choose what was meant: one of the addresses, or nothing when it is none of them. */
export function useAddressSuggestions() {
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  return useCallback(
    (suggestedAddresses: readonly AddressValues[]) =>
      new Promise<AddressValues | undefined>((resolve) => {
        // Resolves before it closes: a promise keeps its first outcome, so an onGone that follows
        // the closing can't replace the chosen address with undefined.
        const choose = (address?: AddressValues) => {
          resolve(address);
          closeBottomSheet();
        };
        showBottomSheet({
          component: (
            <AddressSuggestionsSheet
              suggestedAddresses={suggestedAddresses}
              onAccept={choose}
              onCancel={() => choose()}
              onGone={() => resolve(undefined)}
            />
          ),
          props: { draggable: false, closeOnOverlayTap: false },
        });
      }),
    [closeBottomSheet, showBottomSheet],
  );
}
