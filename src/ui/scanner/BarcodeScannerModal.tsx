import { useIsFocused } from '@react-navigation/native';
import { ActivityIndicator } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { yeltoColors } from '@/theme/palettes';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import { BarcodeScanner, type BarcodeScannerProps } from './BarcodeScanner';

type Instructions = { title?: string; subTitle?: string };

/** Why the last lookup failed. An empty message stands for no failure. */
export type BarcodeLookupError = { status?: number; message: string };

type Props = Instructions &
  Pick<BarcodeScannerProps, 'barcodeScannerSettings' | 'onBarcodeScanned' | 'onClose'> & {
    error?: BarcodeLookupError;
    /** A code is being looked up: what the camera sees meanwhile doesn't count. */
    isFetching?: boolean;
    /** Without it there is no way to type the code. */
    onSwitchToManuallyPressed?: () => void;
    tertiaryButtonTitle?: string;
  };

/** The body of a screen that scans. The camera is free again as soon as another screen lies over it. */
export function BarcodeScannerModal({
  error,
  isFetching = false,
  onBarcodeScanned,
  onSwitchToManuallyPressed,
  title,
  subTitle,
  tertiaryButtonTitle,
  ...props
}: Props) {
  const { t } = useTranslation();
  if (!useIsFocused()) return null;
  return (
    <BarcodeScanner
      {...props}
      accessibilityLabelClose={t('accessibility:Global.CloseModal')}
      onBarcodeScanned={isFetching ? undefined : onBarcodeScanned}
      repeats={!!error?.message && !isFinal(error)}
      headerComponent={
        isFetching ? (
          <ActivityIndicator size="large" color={yeltoColors.white} />
        ) : (
          <Message error={error?.message} title={title} subTitle={subTitle} />
        )
      }
      footerComponent={
        onSwitchToManuallyPressed && (
          <Button.Tertiary
            inverted
            iconSource="FunctionalBarcode"
            iconColor={yeltoColors.white}
            titleStyle={LIGHT}
            title={tertiaryButtonTitle ?? t('BarcodeScanner.TertiaryButton')}
            testID={makeTestID('enterBarcodeManuallyButton')}
            onPress={onSwitchToManuallyPressed}
          />
        )
      }
    />
  );
}

/** The code itself is wrong or unknown. After any other failure it can be held before the camera once more. */
const isFinal = ({ status }: BarcodeLookupError) => status === 400 || status === 404;

/** What went wrong is more important than how to begin. */
function Message({ error, title, subTitle }: Instructions & { error?: string }) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { isInternetReachable } = useInternetStatus();
  if (error || !isInternetReachable) {
    return (
      <>
        <Icon source="FunctionalWarningCircleFilled" color={theme.colors.errorForeground} />
        <Text.Body {...PAGE_TITLE} accessibilityLiveRegion="polite" style={styles.text}>
          {error || t('BarcodeScanner.NoInternet')}
        </Text.Body>
      </>
    );
  }
  return (
    <>
      <Text.Body {...PAGE_TITLE} medium style={styles.text}>
        {title || t('BarcodeScanner.ModalInfoMessage.Instructions')}
      </Text.Body>
      {subTitle && (
        <Text.Body medium style={styles.text}>
          {subTitle}
        </Text.Body>
      )}
    </>
  );
}

/** Keyboard and screen reader begin there. */
const PAGE_TITLE = { accessibilityRole: 'header', 'aria-level': 1 } as const;

const LIGHT = { color: yeltoColors.white };

const themedStyles = ThemedStyleSheet.create(() => ({ text: { ...LIGHT, textAlign: 'center' } }));
