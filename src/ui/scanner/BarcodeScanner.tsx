import { type ReactNode, useRef } from 'react';
import { Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  BarcodeCamera,
  type BarcodeCameraProps,
  type ScannedBarcode,
} from '@/platform/barcodeCamera';
import { haptics } from '@/platform/haptics';
import { colorWithOpacity } from '@/theme/colorWithOpacity';
import {
  imageMiscFrameBottomLeft,
  imageMiscFrameBottomRight,
  imageMiscFrameTopLeft,
  imageMiscFrameTopRight,
} from '@/theme/illustrations/pictures';
import { yeltoColors } from '@/theme/palettes';
import { useLightStatusBar } from '@/theme/statusBar';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { CloseButton } from '../buttons/CloseButton';
import { extractBarcode } from './barcodes';

export type BarcodeScannerProps = {
  barcodeScannerSettings: Pick<BarcodeCameraProps, 'barcodeTypes'>;
  /** Told once of each code. Without it nothing in sight counts. */
  onBarcodeScanned?: (barcode: ScannedBarcode) => void;
  onClose: () => void;
  accessibilityLabelClose: string;
  /** Above and below the window through which the camera looks. */
  headerComponent?: ReactNode;
  footerComponent?: ReactNode;
};

/** A camera that fills the screen. It forgets what it has seen when it is drawn anew. */
export function BarcodeScanner({
  barcodeScannerSettings,
  onBarcodeScanned,
  onClose,
  accessibilityLabelClose,
  headerComponent,
  footerComponent,
}: BarcodeScannerProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const lastCode = useRef('');
  useLightStatusBar({ isTranslucent: true });

  const accept = (barcode: ScannedBarcode) => {
    const code = extractBarcode(barcode);
    if (!onBarcodeScanned || code === lastCode.current) return;
    lastCode.current = code;
    haptics.selection();
    onBarcodeScanned(barcode);
  };
  return (
    <View style={styles.screen}>
      <BarcodeCamera barcodeTypes={barcodeScannerSettings.barcodeTypes} onBarcodeScanned={accept} />
      <View style={[styles.cover, styles.band, styles.header]}>{headerComponent}</View>
      <View style={styles.middle}>
        <View style={[styles.cover, styles.side]} />
        <View style={styles.window}>
          {CORNERS.map(({ source, place }, position) => (
            <Image
              key={position}
              {...HIDDEN_FROM_SCREEN_READERS}
              source={source}
              style={[styles.corner, place]}
            />
          ))}
        </View>
        <View style={[styles.cover, styles.side]} />
      </View>
      <View style={[styles.cover, styles.band]}>{footerComponent}</View>
      <CloseButton
        accessibilityLabel={accessibilityLabelClose}
        color={yeltoColors.white}
        onClose={onClose}
        style={[styles.close, { top: top + CLOSE_BELOW }]}
      />
    </View>
  );
}

const CLOSE_BELOW = 12;

const CORNERS = [
  { source: imageMiscFrameTopLeft, place: { top: 0, left: 0 } },
  { source: imageMiscFrameTopRight, place: { top: 0, right: 0 } },
  { source: imageMiscFrameBottomLeft, place: { bottom: 0, left: 0 } },
  { source: imageMiscFrameBottomRight, place: { bottom: 0, right: 0 } },
];

const themedStyles = ThemedStyleSheet.create(
  ({ colors, metrics, spacing }, _isDark, { textSize }) => ({
    screen: { flex: 1, backgroundColor: yeltoColors.colorNeutral900, overflow: 'hidden' },
    /** Dark in both schemes: it lies over a picture. */
    cover: { backgroundColor: colorWithOpacity(yeltoColors.colorNeutral900, 0.7) },
    band: {
      flex: 1,
      alignItems: 'center',
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.l,
    },
    header: { justifyContent: 'flex-end' },
    middle: { flexDirection: 'row' },
    side: { flex: 1 },
    window: {
      width: metrics.width - 8 * metrics.gridSize,
      // Large letters need the room above and below.
      maxWidth: metrics.height * (textSize.isLargeTextUser ? 0.35 : 0.5),
      aspectRatio: 1,
    },
    corner: { position: 'absolute', tintColor: colors.colorPrimary500 },
    close: { position: 'absolute', left: spacing.m },
  }),
);
