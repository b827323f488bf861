import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useWatch } from 'react-hook-form';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { object, string } from 'yup';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { isValidLandlinePhoneNumber, isValidMobilePhoneNumber } from '@/app/phones/phoneValidation';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormField } from '@/ui/forms/FormField';
import { PhoneFormInput } from '@/ui/forms/PhoneFormInput';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';

/** Another number for one order. */
export function PektoCheckoutPhoneNumberScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const form = usePhoneForm();
  const countryCode = useWatch({ control: form.control, name: 'countryCode' });
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <FormField form={form} name="phoneNumber">
          {({ error, onChange, ...field }) => (
            <PhoneFormInput
              {...field}
              onChangeText={onChange}
              label={t('Onboarding.PreferredPhoneNumber.AddNew.FieldLabel.Phone')}
              accessibilityLabel={t('accessibility:GlobalComponents.PhoneFormInput.CountryCode')}
              confirmLabel={t('GlobalComponents.Picker.PrimaryButton')}
              countryCode={countryCode}
              onCountryCodeChange={(code) => form.setValue('countryCode', code)}
              subLabel={error}
              style={styles.field}
              testID={makeTestID('phoneInput')}
            />
          )}
        </FormField>
      </KeyboardAwareScrollView>
      <View style={[styles.footer, { paddingBottom: bottom || theme.spacing.m }]}>
        <Button.Primary
          title={t('pekto:Checkout.Summary.HomeDelivery.AlternativePhoneNumber.PrimaryButton')}
          testID={makeTestID('saveButton')}
          onPress={form.submit}
        />
      </View>
    </View>
  );
}

function usePhoneForm() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_CHECKOUT_PHONENUMBER_SCREEN'>>();
  return useValidatedForm({
    defaultValues: {
      phoneNumber: params?.phoneNumber ?? '',
      countryCode: params?.phoneCountryCode ?? getDefaultPhoneCountryCode(),
    },
    validationSchema: object({
      phoneNumber: string()
        .required(t('errors:Onboarding.PreferredPhoneNumber.AddNew.Mobile.Required'))
        .test(
          'is a phone number',
          t('errors:Onboarding.PreferredPhoneNumber.AddNew.Mobile.Format'),
          (number, { parent }) => {
            const text = `${parent.countryCode}${number}`;
            return isValidMobilePhoneNumber(text) || isValidLandlinePhoneNumber(text);
          },
        ),
    }),
    onSubmit({ phoneNumber, countryCode: phoneCountryCode }) {
      Keyboard.dismiss();
      const entered = { phoneNumber, phoneCountryCode };
      if (params?.isAmend) navigation.navigate('PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN', entered);
      else navigation.navigate('PEKTO_CHECKOUT_STEPS_SCREEN', entered, { merge: true });
    },
  });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { padding: spacing.m },
  field: { marginHorizontal: 0 },
  footer: { padding: spacing.m },
}));
