/*
 * Lays out the form for adding a card and connects its parts. useAddGiftCardForm owns values,
 * rules and sending; the fields, the terms and the button all work on the one form object it
 * returns. A scanned code arrives as a route parameter and goes two ways: to the hook, which fills
 * it in, and to BarcodeField, which reports a misread one. Once a card is added, the event is
 * tracked and useFinishAdding decides which screen comes next.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormField } from '@/ui/forms/FormField';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import type { ValidatedForm } from '@/ui/forms/useValidatedForm';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { BarcodeField } from './BarcodeField';
import { DigitsField } from './DigitsField';
import { type GiftCardValues, useAddGiftCardForm } from './useAddGiftCardForm';
import { useFinishAdding } from './useFinishAdding';

/**
 * Merged into the app-wide list of screens, which types both the navigate() call of the scanner
 * and useRoute() below. It is undefined when the form is opened without a scan. The string is raw
 * camera data, so check it with isCardNumber before using it as a number.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** With what the camera has read. */
    ADD_GIFT_CARD: { barcode: string } | undefined;
  }
}

type Form = ValidatedForm<GiftCardValues>;

/** The number and the code of a card that somebody holds in their hand. */
export function AddGiftCardScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The hook and FormPage must get the same ref, or the hook would hold one that points to no
  // scroll view.
  const scrollView: FormPageRef = useRef(null);
  const scannedBarcode = useRoute<RouteProp<RouteParameters, 'ADD_GIFT_CARD'>>().params?.barcode;
  const finish = useFinishAdding();
  const form = useAddGiftCardForm({
    scannedBarcode,
    scrollViewRef: scrollView,
    // Runs after the card has been added, and not after a failure: the submit handler returns
    // before it then. So a refused card is neither tracked nor closes the form.
    onSuccess() {
      Analytics.trackEvent({
        event_name: 'list addition',
        list_name: 'gift card list',
        list_method: 'click: button',
      });
      finish();
    },
  });
  // True until the async submit handler has settled. It locks the fields meanwhile, so the number
  // on screen stays the one that was sent.
  const { isSubmitting } = form.formState;
  return (
    <FormPage ref={scrollView} testID="editPhoneScrollView">
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <BarcodeField form={form} scannedBarcode={scannedBarcode} disabled={isSubmitting} />
      <DigitsField
        form={form}
        name="securityCode"
        label={t('Profile.GiftCards.Add.FieldLabel.SecurityCode')}
        placeholder={t('Profile.GiftCards.Add.FieldPlaceholder.SecurityCode')}
        subLabel={t('Profile.GiftCards.Add.FieldHint.SecurityCode')}
        maxLength={4}
        disabled={isSubmitting}
        onSubmitEditing={form.submit}
        testID={makeTestID('securityCodeInput')}
      />
      <View style={styles.info}>
        <Text.Body>{t('Profile.GiftCards.Add.InfoText')}</Text.Body>
      </View>
      <Terms form={form} disabled={isSubmitting} />
      <AddButton form={form} />
    </FormPage>
  );
}

/**
 * The box has to be ticked for the form to be valid: unticking it sets false, which the rule for
 * terms rejects. The error then shows twice, as the state of the checkbox and as a text that is
 * announced politely.
 */
function Terms({ form, disabled }: { form: Form; disabled: boolean }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <FormField form={form} name="terms">
      {({ value, error, onChange, onBlur }) => (
        <>
          <ListItem
            accessibilityRole="checkbox"
            accessibilityState={{ checked: value }}
            disabled={disabled}
            onPress={() => {
              // The value goes first, so that whatever runs on blur sees the new one. A press
              // takes no focus away from a field, hence the explicit onBlur().
              onChange(!value);
              onBlur();
            }}
            testID={makeTestID('termsCheckbox')}
          >
            <RoundedCheckbox checked={value} containsError={error !== undefined} />
            <ListItem.Content>
              <Text.Body>{t('Profile.GiftCards.Add.Terms.Label')}</Text.Body>
            </ListItem.Content>
          </ListItem>
          {error && (
            <Text.Body accessibilityLiveRegion="polite" style={styles.termsError}>
              {error}
            </Text.Body>
          )}
        </>
      )}
    </FormField>
  );
}

/** It can be pressed once everything is there and nothing is wrong with it. */
function AddButton({ form }: { form: Form }) {
  const { t } = useTranslation();
  // Subscribes this component to the values, so the button follows each keystroke.
  const { barcode, securityCode, terms } = useWatch({ control: form.control });
  // Asks only whether something is there: a code of '12' counts as complete, and its length is
  // left to the rules.
  const isComplete = Boolean(barcode && securityCode && terms);
  // Includes errors that came from the server. After a blocked card the button stays off until the
  // number is changed; a wrong combination sets no field error, so it can be sent again.
  const hasMistakes = Object.keys(form.formState.errors).length > 0;
  return (
    <SaveButton
      form={form}
      title={t('Profile.GiftCards.Add.PrimaryButton')}
      disabled={!isComplete || hasMistakes}
      testID="addGiftCardButton"
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  info: {
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral100,
  },
  termsError: { marginHorizontal: spacing.m, color: colors.errorForeground },
}));
