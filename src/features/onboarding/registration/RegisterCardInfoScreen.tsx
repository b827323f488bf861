/*
 * Asks for the postal code and house number that belong to a card number from the route. That
 * number is shown in a disabled field and given to the form hook directly, so it can't be altered
 * here. The keyboard on the last field and the button both go through one function, which tracks
 * the event and then submits. An error on cardNumber has no input of its own to appear under, so
 * it is shown above the fields.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/forms/FormInput';
import { FormInputRow } from '@/ui/forms/FormInputRow';
import { SubLabel } from '@/ui/forms/SubLabel';
import { TextFormField } from '@/ui/forms/TextFormField';
import { RegisterPage } from './RegisterPage';
import { useRegisterCardInfoForm } from './useRegisterCardInfoForm';

/** Whoever knows the address that the card was issued to is its owner. */
export function RegisterCardInfoScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Read without a question mark, unlike in RegisterCardScreen: opened without params, this screen
  // would throw on its first render.
  const { params } = useRoute<RouteProp<RouteParameters, 'REGISTER_CARD_INFO'>>();
  const form = useRegisterCardInfoForm(params.cardNumber);
  const { errors, isSubmitting } = form.formState;

  // The event goes out before the submit, so it counts attempts, including those that the form
  // then turns down.
  const confirm = () => {
    // The keyboard can confirm as well, and doesn't look at the button.
    if (isSubmitting) return;
    // A true barcodeScanned is reported as a physical card; false or absent becomes a digital
    // card.
    Analytics.trackEvent({
      event_name: 'form submit',
      form_name: 'account activation',
      form_details1: params.barcodeScanned ? 'physical card' : 'digital card',
    });
    form.submit();
  };
  // On the postal code, the "submit" behaviour keeps the field from losing focus, so the keyboard
  // stays open while setFocus moves on to the house number. Confirming there submits the form.
  return (
    <RegisterPage
      title={t('Onboarding.Register.CardScreenInfo.Title')}
      body={t('Onboarding.Register.CardScreenInfo.BodyText')}
      form={form}
    >
      <SubLabel
        isError
        text={errors.cardNumber?.message}
        testID={makeTestID('registerCardInfoScreenInvalidCombinationError')}
        style={styles.combinationError}
      />
      <FormInput
        value={params.cardNumber}
        label={t('Onboarding.Register.CardScreenInfo.FieldLabel.CardNumber')}
        disabled
        testID={makeTestID('cardNumberInput')}
      />
      <FormInputRow>
        <TextFormField
          form={form}
          name="postalCode"
          label={t('Onboarding.Register.CardScreenInfo.FieldLabel.PostalCode')}
          maxLength={12}
          autoComplete="postal-code"
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => form.setFocus('houseNumber')}
          testID={makeTestID('postalCodeInput')}
        />
        <TextFormField
          form={form}
          name="houseNumber"
          label={t('Onboarding.Register.CardScreenInfo.FieldLabel.HouseNumber')}
          maxLength={7}
          onSubmitEditing={confirm}
          testID={makeTestID('houseNumberInput')}
        />
      </FormInputRow>
      <Button.Primary
        title={t('Onboarding.Register.CardScreenInfo.PrimaryButtonText')}
        testID={makeTestID('registerButton')}
        loading={isSubmitting}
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
