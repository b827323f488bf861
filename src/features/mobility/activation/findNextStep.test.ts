/*
 * Runs `findNextStep` through a table of situations, each with the step just finished and the
 * answer expected.
 */
import { findNextStep } from './findNextStep';

/**
 * Each situation builds on the one before: `secured` adds the enrolment, `paying` adds payment.
 * None is active.
 */
const nothing = {
  isActive: false,
  isSecurelyEnrolled: false,
  canPay: false,
  hasPaymentFunction: false,
};
const secured = { ...nothing, isSecurelyEnrolled: true };
const paying = { ...secured, canPay: true, hasPaymentFunction: true };

// In the third column an empty object means that no step was just taken, which differs from
// `false`: a failed securing asks for `secure` again even when the device is known as enrolled.
test.each([
  ['nothing is there', nothing, {}, 'secure'],
  [
    'securing has failed, whatever was known',
    paying,
    { isSecuritySetupSuccessful: false },
    'secure',
  ],
  [
    'the news of securing comes before the server’s',
    nothing,
    { isSecuritySetupSuccessful: true },
    'setUpPayment',
  ],
  ['no payment function', secured, {}, 'setUpPayment'],
  [
    'payment is on its way',
    { ...secured, hasPaymentFunction: true },
    { isSecuritySetupSuccessful: true },
    'return',
  ],
  ['only the activation is missing', paying, {}, 'activateAndReturn'],
  ['payment was the last step', paying, { isPaymentSetupSuccessful: true }, 'activateAndTell'],
  ['payment wasn’t confirmed', paying, { isPaymentSetupSuccessful: false }, 'activateAndReturn'],
  ['everything is there', { ...paying, isActive: true }, {}, 'return'],
])('%s', (_, situation, finished, expected) => {
  expect(findNextStep(situation, finished)).toBe(expected);
});
