/*
 * Edits the contact with the nickname 'alternative', or starts an empty form if there is none. The
 * screen waits for the contacts before it mounts AddressForm. The form watches postal code and
 * town, checks whether they lie in the delivery region and, if not, shows the error at the town
 * and disables saving. A successful save is tracked and then closes the screen. useFormEvents
 * reports the visit and the mistakes.
 */
import { useEffect, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import { BelgianAddress } from '@/features/profile';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { afterInteractions } from '@/ui/afterInteractions';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import type { FormOptions } from '@/ui/forms/useValidatedForm';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { trackAddressErrors, trackAddressForm, trackAddressSubmit } from './addressEvents';
import type { ContactDetail } from './getHandoverDetailsFromContactDetail';
import { useHomeDeliveryAddressForm } from './useHomeDeliveryAddressForm';
import { useIsDeliveryRegion } from './useIsDeliveryRegion';
import { usePektoGetContactDetails } from './usePektoGetContactDetails';

/** Another place than home to bring the groceries to. */
export function PektoHomeDeliveryAlternativeAddressScreen() {
  const { contactDetails, isLoading, hasFailed, refetch } = usePektoGetContactDetails();
  // Created here because two places need it: FormPage attaches to it, and the form hook receives
  // it.
  const scrollView: FormPageRef = useRef(null);
  // Holding the form back until the contacts are there means that its very first render already
  // has the contact to fill in.
  if (isLoading) return <ActivityIndicator />;
  // An empty form would be saved over the address that there may be.
  if (hasFailed) return <FailureState onRetry={refetch} />;
  return (
    <FormPage ref={scrollView} testID="alternativeAddressScrollView">
      <AddressForm
        contact={contactDetails.find(({ nickName }) => nickName === 'alternative')}
        scrollViewRef={scrollView}
      />
    </FormPage>
  );
}

type AddressFormProps = Pick<FormOptions<object>, 'scrollViewRef'> & {
  contact: ContactDetail | undefined;
};

function AddressForm({ contact, scrollViewRef }: AddressFormProps) {
  const { t } = useTranslation();
  const leaveScreen = useLeaveScreen();
  const form = useHomeDeliveryAddressForm({
    contact,
    scrollViewRef,
    // Tracked before leaving, while the screen is still there.
    onSuccess() {
      trackAddressSubmit();
      leaveScreen();
    },
  });
  // Watching these two fields renders the form again when either changes, which keeps the region
  // check up to date while the customer is typing.
  const [postalCode, city] = useWatch({
    control: form.control,
    name: ['postalCode', 'locationName'],
  });
  // Together they come from a suggestion: who types one of them empties the other.
  const isOutside = useIsDeliveryRegion(city && postalCode) === false;
  // Only a definite false from the region check counts as outside. While the answer is undefined
  // there is no error and the region doesn't disable the button.
  const regionError = isOutside
    ? t('pekto:HomeDelivery.SelectHomeDelivery.RegionNotElegible')
    : undefined;
  useFormEvents(form, regionError);
  return (
    <>
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <BelgianAddress form={form} townError={regionError} />
      <SaveButton
        form={form}
        title={t('Profile.ManageProfile.UserInfo.Address.PrimaryButton')}
        disabled={isOutside}
        testID="saveAddressButton"
      />
    </>
  );
}

/** A chosen town fills and empties one field after the other: mistakes that nobody reads don't count. */
const PAUSE = 120;

type Form = ReturnType<typeof useHomeDeliveryAddressForm>;

function useFormEvents({ summary, formState }: Form, regionError: string | undefined) {
  // The event waits until interactions are over, and the cleanup cancels it if it is still pending
  // by then.
  useFrontEffect(true, () => {
    const event = afterInteractions(trackAddressForm);
    return () => event.cancel();
  });
  // Depends on the text, so the error is reported when it appears and not on each render while it
  // stays. It needs no submit, unlike the form's own errors below.
  useEffect(() => {
    if (regionError) {
      trackAddressErrors({ postalCode: regionError, locationName: regionError }, false);
    }
  }, [regionError]);
  // As a string the errors are compared by content: a new object with the same mistakes doesn't
  // restart the timer.
  const errors = JSON.stringify(summary.errors);
  const { submitCount } = formState;
  useEffect(() => {
    // Before the first submit the mistakes aren't reported. Since submitCount is a dependency,
    // submitting again with the same mistakes reports them again.
    if (submitCount === 0) return undefined;
    // Each change clears the timer before it. With changes at 0 and 50 ms, only the second state
    // is reported, at 170 ms.
    const timer = setTimeout(() => trackAddressErrors(JSON.parse(errors), true), PAUSE);
    return () => clearTimeout(timer);
  }, [errors, submitCount]);
}
