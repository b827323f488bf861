import { useNavigation } from '@react-navigation/native';
import { useFormik } from 'formik';
import { useMemo } from 'react';
import { Keyboard } from 'react-native';
import { object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useFocusFirstInvalidFormInput } from '@/ui/forms/useFocusFirstInvalidFormInput';

const FIELDS = ['cardNumber'] as const;

export function useRegisterCardForm(focusAccessibility: () => void) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const validationSchema = useMemo(
    () =>
      object({
        cardNumber: string()
          .required(t('Onboarding.Register.CardScreen.YeltoCardNumber.Required'))
          .matches(/^\d{12}$/, t('Onboarding.Register.CardScreen.YeltoCardNumber.IncorrectFormat')),
      }),
    [t],
  );
  const form = useFormik({
    initialValues: { cardNumber: '' },
    validationSchema,
    // `async` tells the form library that the submit has ended.
    async onSubmit({ cardNumber }) {
      Keyboard.dismiss();
      Analytics.trackEvent({
        event_name: 'interaction',
        interaction_name: 'click: register button',
      });
      navigation.navigate('REGISTER_CARD_INFO', { cardNumber });
    },
  });
  const refs = useFocusFirstInvalidFormInput({
    ...form,
    fieldsOrderedTopToBottom: FIELDS,
    focusAccessibility,
  });
  return { ...form, refs };
}
