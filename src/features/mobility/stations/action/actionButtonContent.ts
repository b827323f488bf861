import { EnergyType } from '@/api/schema/enums';
import type { TextKey } from '@/i18n/textKey';
import type { useMobilityFunction } from '../../activation/useMobilityFunction';

/** In metres. From farther away nobody sees the pump that starts. */
const NEAR = 250;

export const getIsNearStation = (distance: number, isMocked = false) =>
  isMocked || distance <= NEAR;

type PaymentSetup = ReturnType<typeof useMobilityFunction>['paymentSetup'];

type Situation = {
  stationType: EnergyType;
  hasMobilitySetup: boolean;
  isLoadingMobilityStatus: boolean;
  isActivatingMobility: boolean;
  hasMobilityOnboardingEnabled: boolean;
  paymentSetup: PaymentSetup;
  isNearStation: boolean;
  /** Nobody knows yet whether the customer is near. */
  isLocating: boolean;
  allowsRemoteStart: boolean;
  /** Whatever else keeps a session from starting here. */
  isDisabled: boolean;
};

type Content = { title: TextKey; disclaimer?: TextKey; loading: boolean; disabled: boolean };

/** What the button below a station does, and why it can't be pressed. */
export function getEnergyStationActionButtonContentProps(situation: Situation): Content {
  return situation.hasMobilitySetup ? getStart(situation) : getActivation(situation);
}

function getStart({
  stationType,
  allowsRemoteStart,
  isNearStation,
  isLocating,
  isDisabled,
}: Situation): Content {
  const disclaimer = !allowsRemoteStart
    ? 'EnergyStationFinder.ActionButton.DisclaimerRemoteStart'
    : !isNearStation && !isLocating
      ? (`EnergyStationFinder.ActionButton.Disclaimer${stationType}` as const)
      : undefined;
  return {
    title: `EnergyStationFinder.ActionButton.Start${stationType}`,
    disclaimer,
    loading: isLocating && !isDisabled && allowsRemoteStart,
    disabled: isDisabled || !isNearStation || !allowsRemoteStart,
  };
}

function getActivation({
  stationType,
  hasMobilityOnboardingEnabled,
  isLoadingMobilityStatus,
  isActivatingMobility,
  paymentSetup,
}: Situation): Content {
  const isFuellingAlone = stationType === EnergyType.Fuel && !hasMobilityOnboardingEnabled;
  return {
    title: isFuellingAlone
      ? 'Profile.Fuelling.SetUp.PrimaryButton'
      : `EnergyStationFinder.ActionButton.Activate${stationType}`,
    disclaimer: getPaymentPendingDisclaimerKey(stationType, paymentSetup),
    // Until the status is there, this may be somebody who is set up: a press would lead astray.
    loading: isLoadingMobilityStatus || isActivatingMobility,
    disabled: paymentSetup.isWaiting,
  };
}

function getPaymentPendingDisclaimerKey(
  stationType: EnergyType,
  paymentSetup: PaymentSetup,
): TextKey | undefined {
  const key =
    `EnergyStationFinder.ActionButton.ActivateDisclaimerText${stationType}.Payment` as const;
  if (paymentSetup.isWaitingForActivation) return `${key}.Activating`;
  if (paymentSetup.isWaitingForDeactivation) return `${key}.Deactivating`;
  if (paymentSetup.isWaitingForChangingIban) return `${key}.ChangingIban`;
  if (paymentSetup.isWaitingForTemporarilyBlocked) return `${key}.TemporarilyBlocked`;
  return undefined;
}
