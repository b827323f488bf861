/*
 * Shows the form for the customer's mobile and landline numbers. UnconfirmedGuard and
 * LoadedProfile wrap it, and the latter hands the profile's phones to PhoneNumberForm. That
 * component draws what usePhoneNumberForm returns: the fields, their error summary and a separate
 * message for when both are empty. Validation and saving are left to the hook.
 */
import { useRef } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { PhoneFormField } from '@/ui/forms/PhoneFormField';
import { Text } from '@/ui/text/Text';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { LoadedProfile } from '../components/LoadedProfile';
import { SaveButton } from '@/ui/forms/SaveButton';
import { type PhoneNumberFormOptions, usePhoneNumberForm } from './usePhoneNumberForm';

export function PhoneNumberScreen() {
  const { t } = useTranslation();
  // Created up here because two parties need the same ref: FormPage attaches it, and the form
  // passes it on to useValidatedForm.
  const scrollView: FormPageRef = useRef(null);
  // The form is rendered inside the callback, where the phones are at hand. It has to be so, as
  // usePhoneNumberForm takes its starting values on its first render and ignores later ones.
  return (
    <UnconfirmedGuard
      title={t('Profile.ManageProfile.UnauthorizedState.ManagePhoneNumber.Unconfirmed.HeroMessage')}
      description={t('Profile.UnauthorizedState.ManagePhoneNumber.Unconfirmed.BodyCopy')}
    >
      <LoadedProfile>
        {({ phone }) => (
          <FormPage ref={scrollView} testID="editPhoneScrollView">
            <PhoneNumberForm phones={phone} scrollViewRef={scrollView} />
          </FormPage>
        )}
      </LoadedProfile>
    </UnconfirmedGuard>
  );
}

/** One mobile and one landline number, of which the customer needs either. */
function PhoneNumberForm(options: PhoneNumberFormOptions) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { form, emptyError } = usePhoneNumberForm(options);
  // The message for an empty form belongs to neither field, so it has a place of its own above the
  // summary, with the alert role. Submitting from the keyboard in either field sends the whole
  // form, just as the button does.
  return (
    <>
      {emptyError && (
        <Text.Body role="alert" style={styles.empty}>
          {emptyError}
        </Text.Body>
      )}
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <PhoneFormField
        form={form}
        name="mobileNumber"
        countryCodeName="mobileCountryCode"
        label={t('Profile.ManageProfile.UserInfo.PhoneNumber.FieldLabel.Mobile')}
        onSubmitEditing={form.submit}
        testID={makeTestID('mobilePhoneInput')}
      />
      <PhoneFormField
        form={form}
        name="landlineNumber"
        countryCodeName="landlineCountryCode"
        label={t('Profile.ManageProfile.UserInfo.PhoneNumber.FieldLabel.Landline')}
        onSubmitEditing={form.submit}
        testID={makeTestID('landlinePhoneInput')}
      />
      <SaveButton
        form={form}
        title={t('Profile.ManageProfile.UserInfo.PhoneNumber.PrimaryButton')}
        testID="savePhonesButton"
      />
    </>
  );
}

/**
 * The specific marginBottom wins over margin, which leaves the message without space beneath it.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  empty: { margin: spacing.m, marginBottom: 0, color: colors.errorForeground },
}));
