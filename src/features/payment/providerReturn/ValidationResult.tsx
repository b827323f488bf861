/*
 * Shows how the account check ended, as success or as a delay, and leads the customer on.
 * `ValidationResult` picks one of two variants: one opens the payments overview, the other carries
 * on with the mobility activation. Both hand a button text and an `onLeave` to `ResultCard`, which
 * draws the modal, reports to analytics when it is shown and when it is left, and then calls
 * `onLeave`.
 */
import { useState } from 'react';
import { isMobilityEnabled } from '@/app/configuration/combinedFlags';
import { makeTestID } from '@/app/testing/testId';
import {
  trackMobilityActivateAction,
  useMobilityFunction,
  useMobilitySetupProgress,
} from '@/features/mobility';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import {
  illustrationsErrorNotFound,
  illustrationsSuccessCardLinked,
} from '@/theme/illustrations/pictures';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { usePaymentStatus } from '../data/usePaymentStatus';
import type { AccountOperation } from '../mandate/accountOperation';
import { useOpenPayments } from '../useOpenPayments';
import { describeOutcome, trackOutcomeConfirm } from './returnEvents';
import { TEXTS } from './returnTexts';

type Props = {
  operation: AccountOperation;
  /** Otherwise the checks take longer, and the customer hears by mail. */
  isSuccessful: boolean;
};

/** What has come of the request. Whoever wanted to fuel goes on there, all others to their payments. */
export function ValidationResult(props: Props) {
  const { isSettingUpMobility } = useMobilitySetupProgress();
  // The progress changes on the way: the customer stays with what was said.
  const [leadsToMobility] = useState(
    props.operation === 'LinkAccount' &&
      isSettingUpMobility &&
      isMobilityEnabled().hasMobilityOnboardingEnabled,
  );
  // The choice is made on the first render and kept in state. Swapping the variants later would
  // mount a new card with another button under the customer's eyes.
  return leadsToMobility ? <ResultOnWayToMobility {...props} /> : <ResultInPayments {...props} />;
}

function ResultInPayments(props: Props) {
  const { t } = useTranslation();
  const openPayments = useOpenPayments();
  // The parent goes on rendering this result, so the card needs a flag of its own to disappear.
  const [isDismissed, setIsDismissed] = useState(false);
  return (
    <ResultCard
      {...props}
      isVisible={!isDismissed}
      buttonText={t(`${TEXTS[props.operation]}.CardInfo.${outcomeOf(props)}.TertiaryButton`)}
      onLeave={() => {
        openPayments({ state: { routes: [{ name: 'PAYMENTS_OVERVIEW' }] } });
        setIsDismissed(true);
      }}
    />
  );
}

function ResultOnWayToMobility(props: Props) {
  const { t } = useTranslation();
  const { isActivatingMobility, handleMobilityActivation } = useMobilityFunction();
  // After a time-out the mobility variant uses the same button text as the payments variant does.
  const buttonText = props.isSuccessful
    ? t('Mobility.Onboarding.PrimaryButton')
    : t(`${TEXTS[props.operation]}.CardInfo.Timeout.TertiaryButton`);
  return (
    <ResultCard
      {...props}
      isVisible
      isBusy={isActivatingMobility}
      buttonText={buttonText}
      onLeave={() => {
        trackMobilityActivateAction(buttonText);
        // Not awaited: `isActivatingMobility` tells the card how long it takes. Nothing here hides
        // the card, as `isVisible` is constantly true.
        void handleMobilityActivation({ isPaymentSetupSuccessful: props.isSuccessful });
      }}
    />
  );
}

type CardProps = Props & {
  isVisible: boolean;
  isBusy?: boolean;
  buttonText: string;
  onLeave: () => void;
};

function ResultCard({ isVisible, isBusy, buttonText, onLeave, ...props }: CardProps) {
  const { t } = useTranslation();
  const { operation, isSuccessful } = props;
  const outcome = outcomeOf(props);
  // For `LinkAccount` and success this gives
  // `Profile.Payments.AcceleratedLinkAccountOwner.CardInfo.Success`, to which the title and
  // description keys are added.
  const texts = `${TEXTS[operation]}.CardInfo.${outcome}` as const;
  const { isDeviceRegistered } = usePaymentStatus().paymentStatus.seamlessPay;
  // The text would send whoever has secured the device already to do it again.
  const isReadyToPay = isSuccessful && operation === 'LinkAccount' && isDeviceRegistered;
  const leave = (label?: string) => {
    // The back button comes here as well and shows no loading state, so the guard has to stand
    // here. Without it a second press would be tracked again and start `onLeave` twice.
    if (isBusy) return;
    // The back button passes no label, and the event then goes out without the detail of the
    // pressed button.
    trackOutcomeConfirm(operation, outcome, label);
    onLeave();
  };
  return (
    <CTAModal
      visible={isVisible}
      mode="secondary"
      image={isSuccessful ? illustrationsSuccessCardLinked : illustrationsErrorNotFound}
      title={t(`${texts}.Title`)}
      description={isReadyToPay ? undefined : t(`${texts}.Description`)}
      modalProps={{ withBackdrop: false }}
      onModalShow={() => Analytics.trackEvent(describeOutcome(operation, outcome))}
      onBackButtonPress={() => leave()}
      buttons={
        <Button.Tertiary
          title={buttonText}
          loading={isBusy}
          onPress={() => leave(buttonText)}
          testID={makeTestID('cancelButton')}
        />
      }
    />
  );
}

/**
 * The returned words serve twice, as part of the text keys and as keys into the analytics details,
 * so they can't be renamed in one place alone.
 */
const outcomeOf = ({ isSuccessful }: Props) => (isSuccessful ? 'Success' : 'Timeout');
