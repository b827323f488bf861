import { type RouteProp, useRoute } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { Button } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/forms/FormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { SubLabel } from '@/ui/forms/SubLabel';
import { RegisterPage } from './RegisterPage';
import { useRegisterCardInfoForm } from './useRegisterCardInfoForm';

/** Whoever knows the address that the card was issued to is its owner. */
export function RegisterCardInfoScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { params } = useRoute<RouteProp<RouteParameters, 'REGISTER_CARD_INFO'>>();
  const [errorSummaryRef, focusAccessibility] = useAccessibilityFocus();
  const form = useRegisterCardInfoForm(params.cardNumber, focusAccessibility);
  const postalCodeError = form.touched.postalCode ? form.errors.postalCode : undefined;

  const confirm = () => {
    // The keyboard can confirm as well, and doesn't look at the button.
    if (form.isSubmitting) return;
    Analytics.trackEvent({
      event_name: 'form submit',
      form_name: 'account activation',
      form_details1: params.barcodeScanned ? 'physical card' : 'digital card',
    });
    void form.submitForm();
  };
  return (
    <RegisterPage
      title={t('Onboarding.Register.CardScreenInfo.Title')}
      body={t('Onboarding.Register.CardScreenInfo.BodyText')}
      form={form}
      errorSummaryRef={errorSummaryRef}
    >
      <SubLabel
        isError
        text={form.errors.cardNumber}
        testID={makeTestID('registerCardInfoScreenInvalidCombinationError')}
        style={styles.combinationError}
      />
      <FormInput
        ref={form.refs.cardNumber}
        label={t('Onboarding.Register.CardScreenInfo.FieldLabel.CardNumber')}
        value={form.values.cardNumber}
        disabled
        testID={makeTestID('cardNumberInput')}
      />
      <FormInputRow>
        <FormInput
          ref={form.refs.postalCode}
          label={t('Onboarding.Register.CardScreenInfo.FieldLabel.PostalCode')}
          subLabel={postalCodeError}
          isError={postalCodeError !== undefined}
          value={form.values.postalCode}
          maxLength={12}
          autoComplete="postal-code"
          onChangeText={form.handleChange('postalCode')}
          onBlur={form.handleBlur('postalCode')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.refs.houseNumber.current?.focus()}
          testID={makeTestID('postalCodeInput')}
        />
        <FormInput
          ref={form.refs.houseNumber}
          label={t('Onboarding.Register.CardScreenInfo.FieldLabel.HouseNumber')}
          value={form.values.houseNumber}
          maxLength={7}
          onChangeText={form.handleChange('houseNumber')}
          onBlur={form.handleBlur('houseNumber')}
          onSubmitEditing={confirm}
          testID={makeTestID('houseNumberInput')}
        />
      </FormInputRow>
      <Button.Primary
        title={t('Onboarding.Register.CardScreenInfo.PrimaryButtonText')}
        testID={makeTestID('registerButton')}
        loading={form.isSubmitting}
        containerStyle={styles.button}
        onPress={confirm}
      />
    </RegisterPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  combinationError: { marginTop: spacing.m, marginHorizontal: spacing.m },
  button: { marginTop: spacing.l, marginHorizontal: spacing.m, marginBottom: spacing.l },
}));
