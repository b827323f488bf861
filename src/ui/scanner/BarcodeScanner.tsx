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
  /** Tells of the last code again when it was out of sight for a moment: it is still to be dealt with. */
  repeats?: boolean;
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
  repeats = false,
  onClose,
  accessibilityLabelClose,
  headerComponent,
  footerComponent,
}: BarcodeScannerProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const last = useRef({ code: '', seenAt: 0 });
  useLightStatusBar({ isTranslucent: true });

  const accept = (barcode: ScannedBarcode) => {
    const code = extractBarcode(barcode);
    if (code === '') return;
    const now = Date.now();
    const isAnother = code !== last.current.code;
    const isBack = repeats && now - last.current.seenAt > OUT_OF_SIGHT;
    if (!isAnother) last.current.seenAt = now;
    if (!onBarcodeScanned || !(isAnother || isBack)) return;
    last.current = { code, seenAt: now };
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
          <View style={styles.rim} />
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

/** In milliseconds. A camera misses a code in sight now and then. */
const OUT_OF_SIGHT = 1_000;

const CLOSE_BELOW = 12;

/** Dark in both schemes: it lies over a picture. */
const COVER = colorWithOpacity(yeltoColors.colorNeutral900, 0.7);

/** Of the window, so that its edge runs below the marks. */
const CORNER_RADIUS = 18;
const RIM_WIDTH = 16;

/** The pictures of the marks have an empty edge. */
const EDGE = -1;
const CORNERS = [
  { source: imageMiscFrameTopLeft, place: { top: EDGE, left: EDGE } },
  { source: imageMiscFrameTopRight, place: { top: EDGE, right: EDGE } },
  { source: imageMiscFrameBottomLeft, place: { bottom: EDGE, left: EDGE } },
  { source: imageMiscFrameBottomRight, place: { bottom: EDGE, right: EDGE } },
];

const themedStyles = ThemedStyleSheet.create(
  ({ colors, metrics, spacing }, _isDark, { textSize }) => ({
    screen: { flex: 1, backgroundColor: yeltoColors.colorNeutral900, overflow: 'hidden' },
    cover: { backgroundColor: COVER },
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
      overflow: 'hidden',
    },
    /** Covers what the rounded corners leave outside: its own outer corners lie beyond the window. */
    rim: {
      position: 'absolute',
      inset: -RIM_WIDTH,
      borderWidth: RIM_WIDTH,
      borderRadius: RIM_WIDTH + CORNER_RADIUS,
      borderColor: COVER,
    },
    corner: { position: 'absolute', tintColor: colors.colorPrimary500 },
    close: { position: 'absolute', left: spacing.m },
  }),
);
