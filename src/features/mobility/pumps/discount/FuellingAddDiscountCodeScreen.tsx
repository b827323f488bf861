/*
 * Takes a discount code from the customer and asks the server for it. One form object is shared by
 * the text field and the button, so submitting from the keyboard and pressing the button act on
 * the same input. The code goes out through saveFuelDiscountCode, and once it has been requested,
 * the way to the screen that shows the code is handed to showOutcome.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FormPage } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import { TextFormField } from '@/ui/forms/TextFormField';
import { Text } from '@/ui/text/Text';
import { useDiscountCodeForm } from '../../promoCode/useDiscountCodeForm';
import { saveFuelDiscountCode } from './saveFuelDiscountCode';
import { useFuelDiscount } from './useFuelDiscount';

/** For a first code, and for another one. */
export function FuellingAddDiscountCodeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const discount = useFuelDiscount();
  // hasCode is about a code that already counts. An answer of 'some' with an empty
  // activeDiscountCode and a pendingDiscountCode of 'ABC1' gives false, and so does any answer
  // other than 'some', such as a failed one.
  const form = useDiscountCodeForm({
    hasCode: discount.is === 'some' && Boolean(discount.value.activeDiscountCode),
    refusal: t('errors:Profile.Fuelling.AddDiscountCode.InvalidCode'),
    // The form deals in a bare string, while the save takes an object, hence the wrapping.
    request: (code) => saveFuelDiscountCode({ code }),
    // Back to the code where the customer has come from it, otherwise in place of this screen.
    onRequested: () =>
      showOutcome(() =>
        navigation.dispatch(StackActions.popTo('FUELLING_SHOW_DISCOUNT_CODE_SCREEN')),
      ),
  });
  return (
    <FormPage testID="fuellingDiscountCodeScrollView">
      <View style={styles.intro}>
        <Text.Body>{t('Profile.Fuelling.AddDiscountCode.HeroMessage')}</Text.Body>
      </View>
      <TextFormField
        form={form}
        name="code"
        accessibilityLabel={t('Profile.Fuelling.AddDiscountCode.FeatureTitle')}
        onSubmitEditing={form.submit}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
      />
      <SaveButton
        form={form}
        title={t('Profile.Fuelling.AddDiscountCode.PrimaryButton')}
        testID="addDiscountButton"
      />
    </FormPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  intro: { padding: spacing.m, borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
}));
