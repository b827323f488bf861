/*
 * Offers a button with a bubble that opens a sheet with a temporary QR code. `Temporary` lets only
 * a scannable URL through and fills in the fixed names. `QRCodeOffer` then reads the end of the
 * offer from the device and draws nothing once that has passed. The end is written at the first
 * press, so merely seeing the button doesn't start the day.
 */
import { View } from 'react-native';
import { parseDate } from '@/app/dates/parseDate';
import { useAppStorageDate } from '@/app/storage/useAppStorage';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { Icon } from '@/theme/icons/Icon';
import { yeltoColors } from '@/theme/palettes';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { Tooltip } from '@/ui/text/Tooltip';
import { QRCodeSheet } from './components/QRCodeSheet';
import { getQRNumberFromURL } from './domain/cardNumber';
import { isScannable } from './domain/scannable';
import { getOfferEnd, hasOfferEnded } from './domain/temporaryOffer';

type Props = {
  /** Where its texts stand, below `Onboarding.Authentication`. */
  translationName: 'QrCodeWidget';
  /**
   * Goes to analytics with each press, not just with the one that starts the offer.
   */
  trackingName: string;
  /** Under this key the device remembers when the offer ends. */
  timestampKey: string;
  testID: string;
  qrCodeUrl: string;
  /**
   * Null when no card number can be read from the URL. The sheet then shows the code without a
   * number.
   */
  qrCodeLabel: string | null;
};

/** Shows a code to somebody who has no time to sign in, for a day from the first press. */
function QRCodeOffer({
  translationName,
  trackingName,
  timestampKey,
  testID,
  qrCodeUrl,
  qrCodeLabel,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { showBottomSheet } = useBottomSheetActions();
  const [offerEnd, setOfferEnd] = useAppStorageDate(timestampKey);
  // Stands below the hooks because React needs the same ones on each render. A missing end counts
  // as not ended, so the button is there before the first press.
  if (hasOfferEnded(offerEnd)) return null;

  const showCode = () => {
    Analytics.trackEvent({ event_name: 'interaction', interaction_name: trackingName });
    // Only a missing or unreadable end is written. After a first press on Monday at 14:00 the
    // offer ends on Tuesday at 14:00, and another press on Monday evening doesn't move that.
    if (!parseDate(offerEnd)) setOfferEnd(getOfferEnd());
    showBottomSheet({
      component: (
        <QRCodeSheet
          title={t(`Onboarding.Authentication.${translationName}.WelcomeMessage`)}
          body={t(`Onboarding.Authentication.${translationName}.BodyText`)}
          label={qrCodeLabel}
          qrValue={qrCodeUrl}
        />
      ),
    });
  };
  // Serves as the bubble and as the label for screen readers, since the button itself holds
  // nothing but an icon.
  const invitation = t('Onboarding.Authentication.OrangeQrCode.Tooltip');
  return (
    <View>
      <Tooltip
        text={invitation}
        backgroundColor={yeltoColors.white}
        textColor={yeltoColors.colorNeutral900}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={invitation}
          testID={makeTestID(testID)}
          onPress={showCode}
          style={styles.button}
        >
          <Icon source="ToolsYeltoQrCode" color={yeltoColors.colorNeutral800} />
        </Pressable>
      </Tooltip>
    </View>
  );
}

/**
 * `isScannable` is a type guard: behind it the URL is a string, neither empty nor longer than 600
 * characters. Until the URL has arrived nothing is drawn.
 */
const Temporary = ({ qrCodeURL }: { qrCodeURL: string | null | undefined }) =>
  isScannable(qrCodeURL) ? (
    <QRCodeOffer
      translationName="QrCodeWidget"
      trackingName="click: temporary qr code"
      timestampKey="TemporaryQRCodeTimestamp"
      testID="tempQrCodeButton"
      qrCodeUrl={qrCodeURL}
      qrCodeLabel={getQRNumberFromURL(qrCodeURL)}
    />
  ) : null;

export const LoginQRCodeButton = { Temporary };

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize }, spacing }) => ({
  // White in dark mode too: it lies on a picture, with its bubble.
  button: {
    padding: spacing.m,
    borderRadius: 1.5 * gridSize,
    backgroundColor: yeltoColors.white,
    ...Shadows.shadowButton,
  },
}));
