/*
 * Checks how a scanned code is turned into what is looked up, and when the scanner tells of a
 * code. The camera is replaced by a stub that keeps the handler it was given, so a test can "see"
 * codes at will.
 */
import { render } from '@testing-library/react';
import type { ComponentProps } from 'react';
import type { BarcodeCameraProps } from '@/platform/barcodeCamera';
import { extractBarcode, productBarcodeScannerSettings } from './barcodes';
import { BarcodeScanner } from './BarcodeScanner';

jest.mock('@/theme/statusBar', () => ({ useLightStatusBar: () => undefined }));
jest.mock('react-native-safe-area-context', () => ({ useSafeAreaInsets: () => ({ top: 0 }) }));

/**
 * The name has to begin with `mock`: Jest lifts `jest.mock` above the other statements and lets
 * its factory use only such outer variables. Each drawing stores the newest handler here, so `see`
 * follows the latest props.
 */
let mockSee: NonNullable<BarcodeCameraProps['onBarcodeScanned']>;
jest.mock('@/platform/barcodeCamera', () => ({
  BarcodeCamera: ({ onBarcodeScanned }: Required<BarcodeCameraProps>) => {
    mockSee = onBarcodeScanned;
    return null;
  },
}));

const see = (data: string) => mockSee({ type: 'qr', data });

// In 'x01042' the leading letter goes, then the mark 01, then the zero before 42. 'AB7' has no two
// digits to drop, so the 7 stays.
test.each([
  ['ean13', '0012345678905', '0012345678905'],
  ['datamatrix', 'x01042', '42'],
  ['datamatrix', 'AB7', '7'],
  ['datamatrix', '0000', ''],
  ['datamatrix', 'A12B', 'B'],
  ['datamatrix', '0105400141000012991', '5400141000012'],
])('%s %s is looked up as "%s"', (type, data, code) => {
  expect(extractBarcode({ type, data })).toBe(code);
});

const draw = (props: Partial<ComponentProps<typeof BarcodeScanner>>) => (
  <BarcodeScanner
    barcodeScannerSettings={productBarcodeScannerSettings}
    accessibilityLabelClose="Close"
    onClose={jest.fn()}
    {...props}
  />
);

test('a code in sight is told once, and what comes during a lookup is forgotten', () => {
  const told = jest.fn();
  const { rerender } = render(draw({ onBarcodeScanned: told }));
  // The empty code is ignored and repeats in a row are silent, which leaves a, b, a.
  ['', 'a', 'a', 'b', 'b', 'a'].forEach(see);
  rerender(draw({}));
  // Without a handler c isn't remembered. The last code is still a, so afterwards a stays silent
  // and c is told.
  see('c');
  rerender(draw({ onBarcodeScanned: told }));
  see('a');
  see('c');
  expect(told.mock.calls.map(([{ data }]) => data)).toEqual(['a', 'b', 'a', 'c']);
});

test('a code whose lookup went wrong is told again once it has been out of sight', () => {
  // The fake clock also moves `Date.now`, by which the scanner measures absence.
  jest.useFakeTimers();
  const told = jest.fn();
  const { rerender } = render(draw({ onBarcodeScanned: told }));
  const seeAfter = (time: number) => {
    jest.advanceTimersByTime(time);
    see('a');
    return told.mock.calls.length;
  };
  expect(seeAfter(0)).toBe(1);
  expect(seeAfter(5_000)).toBe(1);
  rerender(draw({ onBarcodeScanned: told, repeats: true }));
  // Still held before the camera.
  expect([seeAfter(500), seeAfter(900), seeAfter(900)]).toEqual([1, 1, 1]);
  expect([seeAfter(2_000), seeAfter(500)]).toEqual([2, 2]);
  jest.useRealTimers();
});
