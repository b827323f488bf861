import { useRef } from 'react';
import { Keyboard } from 'react-native';
import { object } from 'yup';
import { getDefaultPhoneCountryCode } from '@/app/phones/phoneCountryCodes';
import { useSignOut } from '@/app/store/reset/useSignOut';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { PhoneFormField } from '@/ui/forms/PhoneFormField';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { Text } from '@/ui/text/Text';
import type { FormPageRef } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import { usePhoneNumberRule } from '../phones/usePhoneNumberRule';
import { MandatoryDataPage } from './MandatoryDataPage';
import { useUpdatePreferredPhoneNumber } from './useUpdatePreferredPhoneNumber';

/** A number in the place of all that the profile holds. */
export function PreferredPhoneNumberScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const exit = useSignOut();
  const scrollView: FormPageRef = useRef(null);
  const updatePhoneNumbers = useUpdatePreferredPhoneNumber('AddNew');
  const form = useValidatedForm({
    defaultValues: { phoneNumber: '', phoneCountryCode: getDefaultPhoneCountryCode() },
    validationSchema: object({ phoneNumber: usePhoneNumberRule('phoneCountryCode') }),
    scrollViewRef: scrollView,
    onSubmit({ phoneNumber, phoneCountryCode }) {
      Keyboard.dismiss();
      const number = phoneNumber.replace(/\D/g, '');
      return updatePhoneNumbers([{ countryCode: phoneCountryCode, number }]);
    },
  });
  return (
    <MandatoryDataPage
      ref={scrollView}
      testID="preferredPhoneNumberAddNewScrollView"
      title={t('Onboarding.PreferredPhoneNumber.AddNew.Header.FeatureTitle')}
      signOutLabel={t('Onboarding.PreferredPhoneNumber.AddNew.Header.TertiaryButton')}
      exit={exit}
    >
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <PhoneFormField
        form={form}
        name="phoneNumber"
        countryCodeName="phoneCountryCode"
        label={t('Onboarding.PreferredPhoneNumber.AddNew.FieldLabel.Phone')}
        onSubmitEditing={form.submit}
        testID={makeTestID('phoneInput')}
      />
      <Text.Body style={styles.notice}>
        {t('Onboarding.PreferredPhoneNumber.AddNew.BodyText')}
      </Text.Body>
      <SaveButton
        form={form}
        title={t('Onboarding.PreferredPhoneNumber.AddNew.PrimaryButton')}
        testID="saveProfileButton"
      />
    </MandatoryDataPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  notice: { margin: spacing.m, marginBottom: 0 },
}));
