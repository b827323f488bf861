/*
 * Takes a barcode from the keyboard and hands it to the caller, which does the lookup and passes
 * isFetching and error back in. The typed text is kept here and isn't cleared on submitting, so
 * after a failure it can be corrected and sent again. The keyboard's search key and the button
 * share one submit function. The way to the scanner leads through a check of the camera
 * permission.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, type TextInputInstance, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/forms/FormInput';
import type { BarcodeLookupError } from '@/ui/scanner/BarcodeScannerModal';
import { useCameraPermissionAlerts } from '@/ui/scanner/useCameraPermissionAlerts';
import { Text } from '@/ui/text/Text';

type Props = {
  /**
   * An empty message counts as no error: no text is shown and the field isn't marked.
   */
  error?: BarcodeLookupError;
  isFetching?: boolean;
  onSubmitPressed: (barcode: string) => void;
  onSwitchToBarcodePressed: () => void;
};

/** For a code that can't be scanned: it is typed. */
export function BarcodeScannerInputView({
  error,
  isFetching = false,
  onSubmitPressed,
  onSwitchToBarcodePressed,
}: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const { isInternetReachable } = useInternetStatus();
  const { validateCameraPermission } = useCameraPermission();
  const { showNoCameraPermissionForBarcodeAlert } = useCameraPermissionAlerts();
  const [barcode, setBarcode] = useState('');
  const field = useRef<TextInputInstance>(null);
  // A missing connection comes before a lookup error, so an earlier failure isn't shown while
  // offline. An undefined and an empty message are treated alike further down.
  const message = isInternetReachable ? error?.message : t('BarcodeScanner.NoInternet');

  // Follows the error object and not its text: a second failure with the same words focuses the
  // field again if it arrives as a new object.
  useEffect(() => {
    // Where the number can be corrected. On phones the keyboard would come up over the way to the scanner.
    if (error?.message && Platform.OS === 'web') field.current?.focus();
  }, [error]);

  const submit = () => {
    // The button is disabled for an empty field, but the keyboard's search key gets here as well.
    // Without this check it could submit nothing, or start another lookup while one is running.
    if (barcode === '' || isFetching) return;
    Keyboard.dismiss();
    onSubmitPressed(barcode);
  };
  async function scan() {
    // Checked at each press, before leaving this screen. An answer other than 'granted' keeps the
    // customer here with an alert.
    if ((await validateCameraPermission()) === 'granted') onSwitchToBarcodePressed();
    else showNoCameraPermissionForBarcodeAlert();
  }
  return (
    <View style={styles.page}>
      <View style={[styles.content, { paddingBottom: styles.content.padding + bottom }]}>
        <Text.Body>{t('BarcodeScanner.Manually.BodyCopy')}</Text.Body>
        <FormInput
          ref={field}
          aria-label={t('BarcodeScanner.Manually.FieldPlaceholder')}
          placeholder={t('BarcodeScanner.Manually.FieldPlaceholder')}
          inputMode="numeric"
          keyboardType="number-pad"
          returnKeyType="search"
          value={barcode}
          onChangeText={setBarcode}
          onSubmitEditing={submit}
          subLabel={message || undefined}
          isError={Boolean(message)}
          style={styles.field}
        />
        <Button.Primary
          title={t('BarcodeScanner.Manually.PrimaryButton')}
          testID={makeTestID('submitBarcodeButton')}
          disabled={barcode === ''}
          loading={isFetching}
          onPress={submit}
        />
        <View style={styles.room} />
        <Button.Tertiary
          title={t('BarcodeScanner.Manually.TertiaryButton')}
          iconSource="FunctionalBarcode"
          testID={makeTestID('openBarcodeScannerButton')}
          onPress={() => void scan()}
        />
      </View>
    </View>
  );
}

/**
 * The padding of content is also read in the render, where the bottom inset is added to it: a
 * padding of 16 with an inset of 34 gives 50. It has to stay a number for that. The growing room
 * pushes the scanner button to the bottom of the page.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { ...COLUMN, flex: 1, padding: spacing.m },
  field: { marginHorizontal: 0, marginVertical: spacing.m },
  room: { flex: 1 },
}));
