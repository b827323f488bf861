/*
 * Holds the form for a card number typed by hand and passes a valid one on to REGISTER_CARD_INFO.
 * Nothing is asked of the server yet; that happens in the next step, together with the postal
 * code.
 */
import { useNavigation } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';

export function useRegisterCardForm() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return useValidatedForm({
    defaultValues: { cardNumber: '' },
    validationSchema: object({
      cardNumber: string()
        .required(t('Onboarding.Register.CardScreen.YeltoCardNumber.Required'))
        .matches(/^\d{12}$/, t('Onboarding.Register.CardScreen.YeltoCardNumber.IncorrectFormat')),
    }),
    // The pattern wants twelve digits and nothing else: '250012345678' passes, '2500 1234 5678'
    // does not.
    onSubmit({ cardNumber }) {
      Keyboard.dismiss();
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: register button',
      });
      navigation.navigate('REGISTER_CARD_INFO', { cardNumber });
    },
  });
}
