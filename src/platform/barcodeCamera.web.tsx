import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  prepareZXingModule,
  purgeZXingModule,
  readBarcodes,
  type ReaderOptions,
} from 'zxing-wasm/reader';
import decoder from 'zxing-wasm/reader/zxing_reader.wasm';
import type { BarcodeCameraProps, BarcodeType, ScannedBarcode } from './barcodeCamera';

export type { BarcodeCameraProps, BarcodeType, ScannedBarcode } from './barcodeCamera';

const TIME_BETWEEN_LOOKS = 150;
const TIME_BETWEEN_LOADS = 1_500;

/** The decoder's names of the codes, by the phones' names. */
const FORMATS = {
  aztec: 'Aztec',
  codabar: 'Codabar',
  code39: 'Code39',
  code93: 'Code93',
  code128: 'Code128',
  datamatrix: 'DataMatrix',
  ean8: 'EAN8',
  ean13: 'EAN13',
  itf14: 'ITF',
  pdf417: 'PDF417',
  qr: 'QRCode',
  upc_a: 'UPCA',
  upc_e: 'UPCE',
} as const satisfies Record<BarcodeType, string>;
const TYPES = Object.fromEntries(
  Object.entries(FORMATS).map(([type, format]) => [format, type]),
) as Record<string, BarcodeType>;

/** The decoder comes with the app: the library would fetch it from elsewhere. */
const OWN_DECODER = { locateFile: () => Asset.fromModule(decoder).uri };

/** A slow phone sees more with many quick looks than with a few thorough ones, and stays usable. */
const QUICK_LOOK: ReaderOptions = { tryHarder: false, tryInvert: false, textMode: 'Plain' };

export function BarcodeCamera({ barcodeTypes, onBarcodeScanned }: BarcodeCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent((barcode: ScannedBarcode) => onBarcodeScanned?.(barcode));

  useEffect(() => {
    const closed = new AbortController();
    void watch(video.current!, barcodeTypes, closed.signal, report).catch(() => {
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
  video: HTMLVideoElement,
  barcodeTypes: readonly BarcodeType[],
  signal: AbortSignal,
  report: (barcode: ScannedBarcode) => void,
) {
  const isDecoderThere = loadDecoder(signal);
  await startCamera(video, signal);
  await isDecoderThere;

  const options = { ...QUICK_LOOK, formats: barcodeTypes.map((type) => FORMATS[type]) };
  const pen = document.createElement('canvas').getContext('2d', { willReadFrequently: true })!;
  while (!signal.aborted) {
    const picture = takePicture(video, pen);
    const barcodes = picture ? await readBarcodes(picture, options) : [];
    if (signal.aborted) return;
    for (const { format, text } of barcodes) report({ type: TYPES[format] ?? format, data: text });
    await wait(TIME_BETWEEN_LOOKS);
  }
}

/** Asks for it until it has come: the network may be back at any moment. */
async function loadDecoder(signal: AbortSignal) {
  while (!signal.aborted) {
    try {
      await prepareZXingModule({ overrides: OWN_DECODER, fireImmediately: true });
      return;
    } catch {
      // The library would keep the failure for as long as the page is open.
      purgeZXingModule();
      await wait(TIME_BETWEEN_LOADS);
    }
  }
}

async function startCamera(video: HTMLVideoElement, signal: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1280 } },
  });
  const release = () => stream.getTracks().forEach((track) => track.stop());
  // The customer may have left while the camera was starting.
  if (signal.aborted) return release();
  signal.addEventListener('abort', release);
  video.srcObject = stream;
}

/** Nothing until the camera has its first picture. */
function takePicture(video: HTMLVideoElement, pen: CanvasRenderingContext2D) {
  const { videoWidth: width, videoHeight: height } = video;
  if (video.readyState < HTMLMediaElement.HAVE_CURRENT_DATA || !width || !height) return undefined;
  // A phone that is turned changes the size.
  if (pen.canvas.width !== width) pen.canvas.width = width;
  if (pen.canvas.height !== height) pen.canvas.height = height;
  pen.drawImage(video, 0, 0);
  return pen.getImageData(0, 0, width, height);
}

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));
