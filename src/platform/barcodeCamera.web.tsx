import { Asset } from 'expo-asset';
import {
  BarcodeDetector,
  type BarcodeFormat,
  setZXingModuleOverrides,
} from 'barcode-detector/ponyfill';
import { type RefObject, useEffect, useEffectEvent, useRef } from 'react';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';
import type { BarcodeCameraProps, BarcodeType } from './barcodeCamera';

export type { BarcodeCameraProps, BarcodeType, ScannedBarcode } from './barcodeCamera';

const TIME_BETWEEN_LOOKS = 150;

/** The page's names of the codes, by the phones' names. */
const FORMATS: Record<BarcodeType, BarcodeFormat> = {
  aztec: 'aztec',
  codabar: 'codabar',
  code39: 'code_39',
  code93: 'code_93',
  code128: 'code_128',
  datamatrix: 'data_matrix',
  ean8: 'ean_8',
  ean13: 'ean_13',
  itf14: 'itf',
  pdf417: 'pdf417',
  qr: 'qr_code',
  upc_a: 'upc_a',
  upc_e: 'upc_e',
};
const TYPES = Object.fromEntries(
  Object.entries(FORMATS).map(([type, format]) => [format, type]),
) as Record<string, BarcodeType>;

// The decoder comes with the app. The library would fetch it from elsewhere.
setZXingModuleOverrides({ locateFile: () => Asset.fromModule(decoder).uri });

export function BarcodeCamera({ barcodeTypes, onBarcodeScanned }: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent((format: string, data: string) =>
    onBarcodeScanned?.({ type: TYPES[format] ?? format, data }),
  );

  useEffect(() => {
    const closed = new AbortController();
    const { signal } = closed;
    void watch(video, barcodeTypes, signal, report).catch(() => {
      // Without a picture the customer types the code.
    });
    return () => closed.abort();
  }, [barcodeTypes]);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      aria-hidden
      style={{ position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

async function watch(
  video: RefObject<HTMLVideoElement | null>,
  barcodeTypes: readonly BarcodeType[],
  signal: AbortSignal,
  report: (format: string, data: string) => void,
) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 } },
  });
  const release = () => stream.getTracks().forEach((track) => track.stop());
  // The customer may have left while the camera was starting.
  if (signal.aborted || !video.current) return release();
  signal.addEventListener('abort', release);
  video.current.srcObject = stream;

  const detector = new BarcodeDetector({ formats: barcodeTypes.map((type) => FORMATS[type]) });
  while (!signal.aborted) {
    if (video.current && video.current.readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) {
      const barcodes = await detector.detect(video.current);
      if (signal.aborted) return;
      for (const { format, rawValue } of barcodes) report(format, rawValue);
    }
    await new Promise((resolve) => setTimeout(resolve, TIME_BETWEEN_LOOKS));
  }
}
