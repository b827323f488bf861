/*
 * Draws a QR code on white, by default in the middle of a brand mark. Text that isn't scannable
 * gives nothing at all, brand mark included. Without `showBrandmark` the white square is returned
 * alone; otherwise two brand marks lie beneath it, one upon the other, and `isDisabled` decides
 * which of them is seen.
 */
import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { imageLogoBrandmark, imageLogoBrandmarkGrey } from '@/theme/illustrations/pictures';
import { yeltoColors } from '@/theme/palettes';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Image } from '@/ui/media/Image';
import { isScannable } from '../domain/scannable';

type Props = {
  /**
   * Encoded as it is. The limit of 600 characters counts for the whole text, with anything a
   * caller has put behind the address.
   */
  value: string;
  showBrandmark?: boolean;
  /** Greys the brand mark, never the code itself: it can always be scanned. */
  isDisabled?: boolean;
};

/**
 * The size of the code alone. `styles.code` adds white padding around it, the quiet margin that
 * scanners look for.
 */
const CODE_SIZE = 150;
/**
 * Exported so that the spinner in `UsableQRCodeView` can take the same height.
 */
export const BRANDMARK_SIZE = 250;

export function YeltoQRCode({ value, showBrandmark = true, isDisabled = false }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Must come before `QRCode` gets the text: a QR code has a greatest capacity, and longer text
  // can't be encoded.
  if (!isScannable(value)) return null;
  const code = (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityRole: 'image',
        accessibilityLabel: t('accessibility:QRCode.AccessibilityLabel'),
      })}
      testID={makeTestID('qrCodeImage')}
      style={styles.code}
    >
      <QRCode value={value} size={CODE_SIZE} />
    </View>
  );
  if (!showBrandmark) return code;
  return (
    <View style={styles.brandmark}>
      {/* Both are always there: the grey one shows without a network, when it could not be fetched any more. */}
      <Image
        source={imageLogoBrandmarkGrey}
        resizeMode="cover"
        style={[styles.picture, !isDisabled && styles.unseen]}
      />
      <Image
        source={imageLogoBrandmark}
        resizeMode="cover"
        style={[styles.picture, isDisabled && styles.unseen]}
      />
      {code}
    </View>
  );
}

/**
 * Both pictures are out of the layout, so `justifyContent` centres the code alone. It is rendered
 * after them and therefore lies on top.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  // White in dark mode too, whoever asks for it: scanners need it.
  code: {
    ...TELLING_COLOR,
    alignSelf: 'center',
    padding: spacing.m,
    backgroundColor: yeltoColors.white,
  },
  brandmark: {
    alignSelf: 'center',
    justifyContent: 'center',
    width: BRANDMARK_SIZE,
    height: BRANDMARK_SIZE,
  },
  picture: { position: 'absolute', width: BRANDMARK_SIZE, height: BRANDMARK_SIZE },
  unseen: { opacity: 0 },
}));
