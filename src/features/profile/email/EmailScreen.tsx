/*
 * Lets the customer ask for another address to sign in with. A spinner or a retry stands in until
 * the email status has been read; only then does the form mount, because it takes its first value
 * from the open request. A request that succeeds comes back through `confirm`, which keeps the
 * address in `requestedEmail`. That one value opens the modal, and it also stops the screen from
 * leaving when the step-up is no longer active. Closing the modal leaves the screen.
 */
import { useRef, useState } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useIsStepUpAuthActive } from '@/identity/session/authAccessors';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { FormAccessibleErrorSummary } from '@/ui/forms/FormAccessibleErrorSummary';
import { FormInput } from '@/ui/forms/FormInput';
import { TextFormField } from '@/ui/forms/TextFormField';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { useToast } from '@/ui/toasts/useToast';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { SaveButton } from '@/ui/forms/SaveButton';
import { useEmailStatus } from '../data/useEmailStatus';
import { EmailChangeRequestVerificationBanner } from './EmailChangeRequestVerificationBanner';
import { EmailVerificationCta } from './EmailVerificationCta';
import { type EmailFormOptions, useEmailForm } from './useEmailForm';

/** Another address to sign in with. */
export function EmailScreen() {
  const { t } = useTranslation();
  const { showToast } = useToast();
  const { answer, email, emailChangeRequest } = useEmailStatus({ withUserFeedback: false });
  // Undefined until a request has succeeded. Nothing sets it back, so the modal stays up until the
  // screen itself goes.
  const [requestedEmail, setRequestedEmail] = useState<string>();
  const scrollView: FormPageRef = useRef(null);
  const leaveScreen = useLeaveScreen();
  const needsStepUp = useFeatureFlag('stepUpAuthentication');
  const isStepUpActive = useIsStepUpAuthActive();
  // What was asked in time is still told.
  useFrontEffect(needsStepUp && !isStepUpActive && !requestedEmail, leaveScreen);

  // The form calls this last, after the server has accepted the request, so a refused address
  // never opens the modal.
  const confirm = (requested: string) => {
    setRequestedEmail(requested);
    showToast({
      text: t('Profile.ManageProfile.Account.Email.BannerBodyCopy'),
      tracking: { topic: 'your email has been updated' },
    });
  };
  // The form begins with the address that waits.
  if (answer.is === 'failed') return <FailureState onRetry={answer.retry} />;
  // Without the answer both addresses could still be missing: the field would start empty, and the
  // form's `unchanged` rule would have nothing to compare with.
  if (answer.is === 'unknown') return <ActivityIndicator />;
  return (
    <>
      <EmailVerificationCta email={requestedEmail} onClose={leaveScreen} />
      <FormPage ref={scrollView} testID="emailScrollView">
        <EmailChangeRequestVerificationBanner />
        <EmailForm
          currentEmail={email}
          openRequest={emailChangeRequest}
          scrollViewRef={scrollView}
          onSuccess={confirm}
        />
      </FormPage>
    </>
  );
}

/**
 * Being a component of its own lets `useEmailForm` start once the answer is there. The screen
 * couldn't call that hook after its early returns, since React needs the same hooks on every
 * render.
 */
function EmailForm(options: EmailFormOptions) {
  const { t } = useTranslation();
  const form = useEmailForm(options);
  return (
    <>
      <FormAccessibleErrorSummary
        {...form.summary}
        errorLabel={t('GlobalComponents.FormAccessibleErrorSummary.BodyCopy')}
      />
      <FormInput
        disabled
        editable={false}
        // Nobody can scroll in it: a long address takes a second line.
        multiline
        label={t('Profile.ManageProfile.Account.CurrentEmail.FieldLabel')}
        subLabel={t('Profile.ManageProfile.Account.CurrentEmail.FieldHint')}
        value={options.currentEmail ?? ''}
        testID={makeTestID('currentEmailInput')}
      />
      <TextFormField
        form={form}
        name="email"
        label={t('Profile.ManageProfile.Account.Email.FieldLabel')}
        subLabel={t('Profile.ManageProfile.Account.Email.FieldHint')}
        keyboardType="email-address"
        autoComplete="email"
        autoCapitalize="none"
        autoCorrect={false}
        onSubmitEditing={form.submit}
        testID={makeTestID('emailInput')}
      />
      <SaveButton
        form={form}
        title={t('Profile.ManageProfile.Account.Email.PrimaryButton')}
        testID="saveEmailButton"
      />
    </>
  );
}
