import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { judge } from '@/app/cache/changes/judge';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useClearUserErrors, useSetUserError } from '@/app/store/useUserError';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/forms/FormInput';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { Text } from '@/ui/text/Text';
import { useFuelDiscount } from './useFuelDiscount';
import { useUpdateFuelDiscountCode } from './useUpdateFuelDiscountCode';

/** For a first code, and for another one. */
export function FuellingAddDiscountCodeScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const [code, setCode] = useState('');
  const { isCodeWrong, isSending, submit } = useSendCode();
  return (
    <KeyboardAwareScrollView style={styles.page}>
      <View style={styles.intro}>
        <Text.Body>{t('Profile.Fuelling.AddDiscountCode.HeroMessage')}</Text.Body>
      </View>
      <FormInput
        accessibilityLabel={t('Profile.Fuelling.AddDiscountCode.FeatureTitle')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => submit(code)}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="done"
        isError={isCodeWrong}
        subLabel={
          isCodeWrong ? t('errors:Profile.Fuelling.AddDiscountCode.InvalidCode') : undefined
        }
      />
      <Button.Primary
        title={t('Profile.Fuelling.AddDiscountCode.PrimaryButton')}
        loading={isSending}
        onPress={() => submit(code)}
        containerStyle={styles.button}
        testID={makeTestID('addDiscountButton')}
      />
    </KeyboardAwareScrollView>
  );
}

function useSendCode() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const setUserError = useSetUserError();
  const clearErrors = useClearUserErrors();
  const { performOnline } = useOfflineToast();
  const [isCodeWrong, setIsCodeWrong] = useState(false);
  const hadCode = Boolean(useFuelDiscount().fuelDiscount?.activeDiscountCode);
  const { mutateAsync, isPending: isSending } = useUpdateFuelDiscountCode();

  const sendCode = useOneAtATime(async (code: string) => {
    setIsCodeWrong(false);
    try {
      await mutateAsync(code);
    } catch (error) {
      // Only the server knows which codes there are: without its answer nothing is wrong with this one.
      if (judge(error) === 'refused') setIsCodeWrong(true);
      else setUserError({ error, retryAction: () => void sendCode(code) });
      return;
    }
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: hadCode ? 'click: update discount code' : 'click: add discount code',
      interaction_details1: code,
    });
    // Back to the code where the customer has come from it, otherwise in place of this screen.
    showOutcome(() =>
      navigation.dispatch(StackActions.popTo('FUELLING_SHOW_DISCOUNT_CODE_SCREEN')),
    );
  });
  const submit = (code: string) => {
    // What went wrong before is out of date.
    clearErrors();
    void performOnline({ onSuccess: () => sendCode(code) });
  };
  return { isCodeWrong, isSending, submit };
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  intro: { padding: spacing.m, borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
  button: { margin: spacing.m },
}));
