import { onlineManager } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { isString } from '@/app/text/isString';
import type { ScannedBarcode } from '@/platform/barcodeCamera';
import type { BarcodeLookupError } from '@/ui/scanner/BarcodeScannerModal';
import { extractBarcode } from '@/ui/scanner/barcodes';

type Lookup<Found> = {
  find: (barcode: string) => Promise<Found | null | undefined>;
  describeError: (error: unknown) => BarcodeLookupError;
  onFound: (found: Found, barcode: string) => void;
  onFailed?: (barcode: string) => void;
};

const NO_ERROR: BarcodeLookupError = { message: '' };

/** Looks up what was scanned or typed, each time anew: a product that was opened can be opened again. */
export function useBarcodeLookup<Found>({ find, describeError, onFound, onFailed }: Lookup<Found>) {
  const [isFetching, setIsFetching] = useState(false);
  const [error, setError] = useState(NO_ERROR);
  /** Only the last lookup may still open something, and none once the screen has gone. */
  const current = useRef<object>(undefined);
  useEffect(
    () => () => {
      current.current = undefined;
    },
    [],
  );

  async function handleBarcode(input: string | ScannedBarcode) {
    const barcode = isString(input) ? input : extractBarcode(input);
    if (barcode === '') return;
    const lookup = {};
    current.current = lookup;
    setError(NO_ERROR);
    if (!onlineManager.isOnline()) {
      setIsFetching(false);
      await untilOnline();
      if (current.current !== lookup) return;
    }
    setIsFetching(true);
    try {
      const found = await find(barcode);
      if (current.current === lookup && found) onFound(found, barcode);
    } catch (failure) {
      if (current.current !== lookup) return;
      onFailed?.(barcode);
      setError(describeError(failure));
    } finally {
      if (current.current === lookup) setIsFetching(false);
    }
  }
  return {
    handleBarcode: (input: string | ScannedBarcode): void => void handleBarcode(input),
    isFetching,
    error,
  };
}

/** The screens say that there is no connection, and another code may be tried meanwhile. */
const untilOnline = () =>
  new Promise<void>((resolve) => {
    const stop = onlineManager.subscribe((isOnline) => {
      if (!isOnline) return;
      stop();
      resolve();
    });
  });
