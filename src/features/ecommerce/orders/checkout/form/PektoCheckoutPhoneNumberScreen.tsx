import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Keyboard, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { object } from 'yup';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { makeTestID } from '@/app/testing/testId';
import { usePhoneNumberRule } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { PhoneFormField } from '@/ui/forms/PhoneFormField';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';

/** Another number for one order. */
export function PektoCheckoutPhoneNumberScreen() {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const form = usePhoneForm();
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView contentContainerStyle={styles.content}>
        <PhoneFormField
          form={form}
          name="phoneNumber"
          countryCodeName="countryCode"
          label={t('Onboarding.PreferredPhoneNumber.AddNew.FieldLabel.Phone')}
          style={styles.field}
          testID={makeTestID('phoneInput')}
        />
      </KeyboardAwareScrollView>
      <View style={[styles.footer, { paddingBottom: bottom || theme.spacing.m }]}>
        <Button.Primary
          title={t('pekto:Checkout.Summary.HomeDelivery.AlternativePhoneNumber.PrimaryButton')}
          testID={makeTestID('saveButton')}
          onPress={form.submit}
          containerStyle={COLUMN}
        />
      </View>
    </View>
  );
}

function usePhoneForm() {
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_CHECKOUT_PHONENUMBER_SCREEN'>>();
  return useValidatedForm({
    defaultValues: {
      phoneNumber: params?.phoneNumber ?? '',
      countryCode: params?.phoneCountryCode ?? getDefaultPhoneCountryCode(),
    },
    validationSchema: object({
      phoneNumber: usePhoneNumberRule('countryCode'),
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
