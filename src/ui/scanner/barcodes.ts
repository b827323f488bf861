import type { BarcodeType, ScannedBarcode } from '@/platform/barcodeCamera';

type ScannerSettings = { barcodeTypes: readonly BarcodeType[] };

export const productBarcodeScannerSettings: ScannerSettings = {
  barcodeTypes: [
    'aztec',
    'code128',
    'code39',
    'datamatrix',
    'ean8',
    'ean13',
    'pdf417',
    'qr',
    'upc_e',
  ],
};

export const giftCardBarcodeScannerSettings: ScannerSettings = {
  barcodeTypes: ['code39', 'code93', 'code128', 'ean13', 'ean8', 'itf14'],
};

/** The product's number stands behind a mark of two digits, filled up with zeros to fourteen places. */
const extractBarcodeFromDataMatrix = (data: string): string =>
  data
    .replace(/^\D+/, '')
    .replace(/^\d{2}/, '')
    .slice(0, 14)
    .replace(/^0+/, '');

/** What to look up for a code that was scanned. */
export const extractBarcode = ({ type, data }: ScannedBarcode): string =>
  type === 'datamatrix' ? extractBarcodeFromDataMatrix(data) : data;
