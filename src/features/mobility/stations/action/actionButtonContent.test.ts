/*
 * Pins down when a customer counts as near and what the station button shows in each situation.
 * The second table starts from one situation in which fuelling can start and changes only what a
 * case is about, so each row shows the effect of that change.
 */
import { EnergyType } from '@/api/schema/enums';
import { getEnergyStationActionButtonContentProps, getIsNearStation } from './actionButtonContent';

// 250 is still near and 251 is not, so the limit itself is included. Mocked, even 9,000 metres are
// near.
test.each([
  [250, false, true],
  [251, false, false],
  [9_000, true, true],
])('%s m away, mocked: %s → near: %s', (distance, isMocked, isNear) => {
  expect(getIsNearStation(distance, isMocked)).toBe(isNear);
});

const NOTHING_PENDING = {
  isWaitingForActivation: false,
  isWaitingForDeactivation: false,
  isWaitingForChangingIban: false,
  isWaitingForTemporarilyBlocked: false,
  isWaiting: false,
};
/**
 * Each field has the value that lets a session start; a row only has to name what differs.
 */
const AT_THE_PUMP = {
  stationType: EnergyType.Fuel,
  hasMobilitySetup: true,
  isLoadingMobilityStatus: false,
  isActivatingMobility: false,
  hasMobilityOnboardingEnabled: true,
  paymentSetup: NOTHING_PENDING,
  isNearStation: true,
  isLocating: false,
  allowsRemoteStart: true,
  isDisabled: false,
};
/**
 * Far away on purpose: distance must not matter for the set-up.
 */
const TO_SET_UP = { hasMobilitySetup: false, isNearStation: false };
/**
 * Two flags work together here: isWaiting disables the button, and isWaitingForActivation picks
 * the disclaimer.
 */
const PAYMENT_COMES = { ...NOTHING_PENDING, isWaiting: true, isWaitingForActivation: true };
const CHARGE = { stationType: EnergyType.Charge };

const START = 'ActionButton.StartFUEL';
const ACTIVATE = 'ActionButton.ActivateFUEL';

test.each([
  ['at the pump', {}, START, 'usable', undefined],
  ['too far', { isNearStation: false }, START, 'disabled', 'ActionButton.DisclaimerFUEL'],
  ['not located yet', { isNearStation: false, isLocating: true }, START, 'busy', undefined],
  ['while another session runs', { isDisabled: true }, START, 'disabled', undefined],
  [
    'at a plug that wants a card',
    { ...CHARGE, allowsRemoteStart: false },
    'ActionButton.StartCHARGE',
    'disabled',
    'ActionButton.DisclaimerRemoteStart',
  ],
  ['not set up, from anywhere', TO_SET_UP, ACTIVATE, 'usable', undefined],
  ['perhaps set up', { ...TO_SET_UP, isLoadingMobilityStatus: true }, ACTIVATE, 'busy', undefined],
  [
    'not set up, without charging',
    { ...TO_SET_UP, hasMobilityOnboardingEnabled: false },
    'SetUp.PrimaryButton',
    'usable',
    undefined,
  ],
  [
    'waiting for the payment function',
    { ...TO_SET_UP, ...CHARGE, paymentSetup: PAYMENT_COMES },
    'ActionButton.ActivateCHARGE',
    'disabled',
    'ActivateDisclaimerTextCHARGE.Payment.Activating',
  ],
])('%s', (_situation, change, title, state, disclaimer) => {
  // The spread is shallow, so a row that changes paymentSetup replaces it whole. That is why
  // PAYMENT_COMES is built on NOTHING_PENDING.
  const content = getEnergyStationActionButtonContentProps({ ...AT_THE_PUMP, ...change });
  // A string given to toMatch only has to occur somewhere in the title, so the rows can leave out
  // the leading part of the text keys.
  expect(content.title).toMatch(title);
  // Loading is asked first because both can be true: while locating, isNearStation is false and
  // disables the button, yet the customer sees it as busy.
  expect(content.loading ? 'busy' : content.disabled ? 'disabled' : 'usable').toBe(state);
  if (disclaimer) expect(content.disclaimer).toMatch(disclaimer);
  else expect(content.disclaimer).toBeUndefined();
});
