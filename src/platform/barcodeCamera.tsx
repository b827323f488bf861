import { type BarcodeType, CameraView } from 'expo-camera';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';

export type { BarcodeType };

/** One detection: the kind of code, and its text as decoded. */
export type ScannedBarcode = { type: string; data: string };

export type BarcodeCameraProps = {
  barcodeTypes: readonly BarcodeType[];
  /** Called again and again while a code is in sight. */
  onBarcodeScanned?: (barcode: ScannedBarcode) => void;
};

/** The picture of the camera at the back, which fills its parent and looks for codes. */
export function BarcodeCamera({ barcodeTypes, onBarcodeScanned }: BarcodeCameraProps) {
  const settings = useMemo(() => ({ barcodeTypes: [...barcodeTypes] }), [barcodeTypes]);
  return (
    <CameraView
      facing="back"
      barcodeScannerSettings={settings}
      onBarcodeScanned={onBarcodeScanned}
      style={StyleSheet.absoluteFill}
    />
  );
}
