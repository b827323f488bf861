/*
 * Each frame puts one brand's theme around its navigation stack, so that the screens rendered
 * inside Stack pick up that brand's styling.
 */
import type { Frame } from '@/navigation/registry';
import { ThemeProvider } from '@/theme/ThemeProvider';

export const DKMBarcodeFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="dkm">
    <Stack />
  </ThemeProvider>
);
export const RiloBarcodeFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="rilo">
    <Stack />
  </ThemeProvider>
);
export const PektoBarcodeFrame: Frame = ({ Stack }) => (
  <ThemeProvider theme="pekto">
    <Stack />
  </ThemeProvider>
);
