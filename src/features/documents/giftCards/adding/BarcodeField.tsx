/*
 * Lets the customer type the number of the card or fetch it with the camera. ScanButton opens the
 * scanner, whose result comes back as a new scannedBarcode and not as a return value. Filling it
 * into the form is the work of useAddGiftCardForm; here a scan is only checked for being a misread
 * one. The message about that is shown at the field and also serves as the hint of the button.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useCameraPermission } from '@/app/device/useCameraPermission';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import { useCameraPermissionAlerts } from '@/ui/scanner/useCameraPermissionAlerts';
import { DigitsField } from './DigitsField';
import { type GiftCardValues, isCardNumber } from './useAddGiftCardForm';

type Props = {
  form: Pick<ValidatedForm<GiftCardValues>, 'control' | 'setFocus'>;
  scannedBarcode: string | undefined;
  disabled: boolean;
};

/** The number of the card, typed or scanned. */
export function BarcodeField({ form, scannedBarcode, disabled }: Props) {
  const { t } = useTranslation();
  /** The number was typed after this scan, so what was wrong with that is out of date. */
  const [settledScan, setSettledScan] = useState<string>();
  // With 'TICKET' scanned and nothing typed since, settledScan differs and the message shows. The
  // first edit stores 'TICKET' as settled and the message goes. A scan of '0042' passes
  // isCardNumber and shows none.
  const isMisread =
    scannedBarcode !== undefined && !isCardNumber(scannedBarcode) && scannedBarcode !== settledScan;
  // Kept outside the form's errors on purpose: the field still holds the number from before the
  // scan, and a misread code mustn't disable the button for that one. An error of the form itself
  // takes precedence in DigitsField.
  const misreading = isMisread
    ? t('Profile.GiftCards.Add.BarCode.ErrorMessage.InvalidBarcode')
    : undefined;
  return (
    <DigitsField
      form={form}
      name="barcode"
      label={t('Profile.GiftCards.Add.FieldLabel.BarCode')}
      placeholder={t('Profile.GiftCards.Add.FieldPlaceholder.BarCode')}
      inputError={misreading}
      onEdit={() => setSettledScan(scannedBarcode)}
      disabled={disabled}
      onSubmitEditing={() => form.setFocus('securityCode')}
      rightIcon={<ScanButton disabled={disabled} misreading={misreading} />}
      testID={makeTestID('barcodeInput')}
    />
  );
}

type ScanButtonProps = {
  disabled: boolean;
  /** Who comes back from the camera stands here, and hears it first. */
  misreading: string | undefined;
};

function ScanButton({ disabled, misreading }: ScanButtonProps) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const { validateCameraPermission } = useCameraPermission();
  const { showNoCameraPermissionForBarcodeAlert } = useCameraPermissionAlerts();
  const openScanner = async () => {
    // The permission is settled before the scanner opens, so that screen isn't reached without a
    // camera to use. Any answer but a granted one ends in the alert, and the form stays as it was.
    if (isPermissionGranted(await validateCameraPermission())) {
      showOutcome(() => navigation.navigate('ADD_GIFT_CARD_BY_BARCODE_SCAN'));
    } else {
      showNoCameraPermissionForBarcodeAlert();
    }
  };
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={t('accessibility:Profile.GiftCards.Add.BarCode.AccessibilityLabel')}
      accessibilityHint={
        misreading ?? t('accessibility:Profile.GiftCards.Add.BarCode.AccessibilityHint')
      }
      disabled={disabled}
      onPress={() => void openScanner()}
    >
      <Icon source="ToolsBarcodeScan" color={colors.colorNeutral600} />
    </Pressable>
  );
}
