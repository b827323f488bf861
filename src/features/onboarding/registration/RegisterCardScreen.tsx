/*
 * Takes a card number and passes it on through the form, whether it is confirmed on the keyboard
 * or with the button. The scan button sits inside the field but works apart from the form, through
 * a hook of its own. If the route carries errorQRCode, a message about the scan stands above the
 * field, and the number can still be typed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { TextFormField } from '@/ui/forms/TextFormField';
import { Text } from '@/ui/text/Text';
import { RegisterPage } from './RegisterPage';
import { useOpenCardScanner } from './useOpenCardScanner';
import { useRegisterCardForm } from './useRegisterCardForm';

/** The number of the card, typed or scanned. */
export function RegisterCardScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The params may be missing altogether; then there is no scan error to show.
  const { params } = useRoute<RouteProp<RouteParameters, 'REGISTER_CARD'>>();
  // Holds the cardNumber field and its submit. What happens after a submit is up to this hook: the
  // screen itself doesn't navigate.
  const form = useRegisterCardForm();
  // The alert role lets screen readers announce the scan error without the customer having to find
  // it.
  return (
    <RegisterPage
      title={t('Onboarding.Register.CardScreen.Title')}
      body={t('Onboarding.Register.CardScreen.Subtitle')}
      form={form}
    >
      {params?.errorQRCode && (
        <Text.Body role="alert" style={styles.scanError}>
          {t('errors:Onboarding.Register.CardScreen.ErrorQrCode')}
        </Text.Body>
      )}
      <TextFormField
        form={form}
        name="cardNumber"
        label={t('Onboarding.Register.CardScreen.Label')}
        keyboardType="numeric"
        // A browser would offer the customer's bank cards.
        autoComplete="off"
        onSubmitEditing={form.submit}
        rightIcon={<ScanButton />}
        testID={makeTestID('cardNumberInput')}
      />
      <Button.Primary
        title={t('Onboarding.Register.CardScreen.PrimaryButton')}
        testID={makeTestID('registerButton')}
        containerStyle={styles.button}
        onPress={form.submit}
      />
    </RegisterPage>
  );
}

/**
 * Takes no props, so a scanned number doesn't come back to the field through this button; what
 * becomes of it is left to useOpenCardScanner.
 */
function ScanButton() {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  const openScanner = useOpenCardScanner();
  // The icon has no text, so the label is what tells screen reader users what the button does.
  return (
    <Pressable
      accessibilityRole="imagebutton"
      accessibilityLabel={t(
        'accessibility:Onboarding.Register.CardScreen.Button.AccessibilityLabel',
      )}
      onPress={() => void openScanner()}
    >
      <Icon source="ToolsBarcodeScan" color={colors.colorNeutral800} />
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  scanError: { color: colors.errorForeground, marginTop: spacing.m, marginHorizontal: spacing.m },
  button: { marginTop: spacing.l, marginHorizontal: spacing.m, marginBottom: spacing.l },
}));
