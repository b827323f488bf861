import { useRef } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { BelgianAddress } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import type { FormOptions } from '@/ui/forms/useValidatedForm';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from '@/ui/keyboard/KeyboardAwareScrollView';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';
import { useHomeDeliveryAddressForm } from './useHomeDeliveryAddressForm';
import { usePektoGetContactDetails } from './usePektoGetContactDetails';

/** Another place than home to bring the groceries to. */
export function PektoHomeDeliveryAlternativeAddressScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const { contactDetails, isLoading } = usePektoGetContactDetails();
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  if (isLoading) return <ActivityIndicator />;
  return (
    <KeyboardAwareScrollView ref={scrollView} bottomOffset={40} style={styles.page}>
      <AddressForm
        contact={contactDetails.find(({ nickName }) => nickName === 'alternative')}
        scrollViewRef={scrollView}
      />
    </KeyboardAwareScrollView>
  );
}

type AddressFormProps = Pick<FormOptions<object>, 'scrollViewRef'> & {
  contact: ContactDetail | undefined;
};

function AddressForm({ contact, scrollViewRef }: AddressFormProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const form = useHomeDeliveryAddressForm({
    contact,
    scrollViewRef,
    onSuccess: useLeaveScreen(),
  });
  return (
    <>
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <BelgianAddress form={form} />
      <Button.Primary
        title={t('Profile.ManageProfile.UserInfo.Address.PrimaryButton')}
        loading={form.formState.isSubmitting}
        onPress={form.submit}
        containerStyle={styles.save}
        testID={makeTestID('saveAddressButton')}
      />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  save: { margin: spacing.m },
}));
