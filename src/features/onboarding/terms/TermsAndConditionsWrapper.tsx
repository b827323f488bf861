/*
 * Draws the children unconditionally and, next to them in a section of their own, a modal with the
 * documents still to be agreed to. The list and its ticks come from one hook, which also sends the
 * acceptances, while this code keeps only whether errors show. Accepting doesn't close the modal
 * directly: it goes once the list has run empty, or when another condition for showing it fails.
 */
import { type ReactNode, useState } from 'react';
import { Section } from '@/app/errors/Section';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { useTranslation } from '@/i18n/useTranslation';
import { useAcceptedTermsAndConditions } from './data/useAcceptedTermsAndConditions';
import { TermsAndConditionsModal } from './TermsAndConditionsModal';
import { useHasAcceptedTermsAndConditionsBefore } from './useHasAcceptedTermsAndConditionsBefore';
import { useNavigationFinished } from './useNavigationFinished';
import { useUpdateableTermsAndConditions } from './useUpdateableTermsAndConditions';
import { useAccessibilityFocus } from '@/ui/accessibility/useAccessibilityFocus';
import { afterInteractions } from '@/ui/afterInteractions';

/** Lays new or changed terms over the tabs until the customer has agreed to them. */
export function TermsAndConditionsWrapper({ children }: { children: ReactNode }) {
  return (
    <>
      {children}
      <Section>
        <DueTermsAndConditions />
      </Section>
    </>
  );
}

/** Apart, so that neither a tick nor a malformed answer draws the tabs again. */
function DueTermsAndConditions() {
  const { t } = useTranslation();
  const { isInternetReachable } = useInternetStatus();
  const { setHasAcceptedTermsAndConditionsBefore } = useHasAcceptedTermsAndConditionsBefore();
  const { isLoading, hasAcceptedTermsAndConditionsBefore } = useAcceptedTermsAndConditions({
    useCacheOnly: true,
  });
  const terms = useUpdateableTermsAndConditions();
  const isNavigationFinished = useNavigationFinished();
  const [showErrors, setShowErrors] = useState(false);

  const [firstMissing, focusFirstMissing] = useAccessibilityFocus();

  const accept = async () => {
    // One missing tick holds back everything: with two documents and one ticked, neither is sent.
    if (terms.hasUncheckedTermsAndConditions) {
      setShowErrors(true);
      // Its name has to say first what is wrong.
      afterInteractions(focusFirstMissing);
      return;
    }
    // This changes the store only. The flag handed on below was captured at render from the
    // fetched acceptances, so a first acceptance is still reported as a first one.
    setHasAcceptedTermsAndConditionsBefore();
    await terms.acceptTermsAndConditions({
      errorMsg: t('errors:Profile.Privacy.AcceptedTermsAndConditions.AcceptFailed'),
      hasAcceptedTermsAndConditionsBefore,
    });
  };
  const hasTerms = terms.termsAndConditions.length > 0;
  // The earlier acceptances have to be loaded before the modal appears, because its wording
  // depends on them.
  return (
    <TermsAndConditionsModal
      isVisible={isInternetReachable && hasTerms && !isLoading && isNavigationFinished}
      termsAndConditions={terms.termsAndConditions}
      hasAcceptedTermsAndConditionsBefore={hasAcceptedTermsAndConditionsBefore}
      isUpdating={terms.isUpdating}
      showErrors={showErrors}
      firstMissingRef={firstMissing}
      onToggle={(term) => {
        // A change to one tick hides the errors for all documents until accept is pressed again
        // with one still unticked.
        setShowErrors(false);
        terms.toggleTerm(term);
      }}
      onAccept={() => void accept()}
    />
  );
}
