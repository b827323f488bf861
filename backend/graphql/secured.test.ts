/** @jest-environment node */
import { generateKeyPairSync, sign, type KeyObject } from 'node:crypto';
import { closeDatabase, openDatabase } from '../database.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';
import { listMessages } from '../world/outbox.ts';
import { requestPayment } from '../world/paymentRequests.ts';
import type { Context } from './context.ts';
import { deviceResolvers } from './devices.ts';
import { mobilityResolvers } from './mobility.ts';
import { paymentResolvers } from './payments.ts';

const customer = SEED_CUSTOMERS[0]!;
const deviceId = 'phone-1';
const context = { customer, deviceId, language: 'nl', origin: 'http://localhost' } as Context;
const appSignature = { deviceId } as never;

const keys = generateKeyPairSync('rsa', { modulusLength: 2048 });
const signed = (text: string, key: KeyObject = keys.privateKey) =>
  sign('RSA-SHA256', Buffer.from(text), key).toString('base64');
const publicKey = (type: 'spki' | 'pkcs1') =>
  keys.publicKey.export({ type, format: 'der' }).toString('base64');
const mailedCode = () => listMessages()[0]!.code;
const reasonOf = (call: () => unknown) => {
  try {
    call();
    return null;
  } catch (error) {
    return (error as { extensions: { type: string } }).extensions.type;
  }
};

beforeEach(() => openDatabase());
afterAll(closeDatabase);

test.each(['spki', 'pkcs1'] as const)(
  'a phone pays once its key has signed the mailed code (%s)',
  (form) => {
    paymentResolvers.enrolDeviceInSeamlessPay(
      { seamlessPayPublicKey: publicKey(form), appSignature },
      context,
    );
    const stranger = generateKeyPairSync('rsa', { modulusLength: 2048 }).privateKey;
    const verify = (signedOTP: string) => () =>
      paymentResolvers.verifySeamlessPayOTP({ signedOTP }, context);
    expect(reasonOf(verify(signed(mailedCode(), stranger)))).toContain('OTP-incorrect');
    expect(reasonOf(verify(signed(mailedCode())))).toBeNull();

    const { id, amount } = requestPayment(customer.sub, 12.5, 'app-1', 'Harvel');
    const approve =
      (paid: number, phone = deviceId) =>
      () =>
        paymentResolvers.authorizeSeamlessPayTransactionV2(
          {
            requestId: id,
            amount: paid,
            currency: 'EUR',
            signature: signed([customer.sub, id, paid, 'EUR', 'app-1'].join('|')),
          },
          { ...context, deviceId: phone },
        );
    expect(reasonOf(approve(1))).toContain('signature-invalid');
    expect(reasonOf(approve(amount, 'phone-2'))).toContain('signature-invalid');
    expect(reasonOf(approve(amount))).toBeNull();
    // Who has lost the answer asks again.
    expect(reasonOf(approve(amount))).toBeNull();
    const refuse = () =>
      paymentResolvers.rejectSeamlessPayTransactionV2({ requestId: id }, context);
    expect(reasonOf(refuse)).toContain('payment-settled');
  },
);

test('after five wrong codes even the right one is refused', () => {
  paymentResolvers.enrolDeviceInSeamlessPay(
    { seamlessPayPublicKey: publicKey('spki'), appSignature },
    context,
  );
  const code = mailedCode();
  for (let attempt = 0; attempt < 5; attempt += 1) {
    expect(
      reasonOf(() => paymentResolvers.verifySeamlessPayOTP({ signedOTP: signed('x') }, context)),
    ).toContain('OTP-incorrect');
  }
  expect(
    reasonOf(() => paymentResolvers.verifySeamlessPayOTP({ signedOTP: signed(code) }, context)),
  ).toContain('too-many-attempts');
});

test('only a secured phone starts a pump', () => {
  const start = () =>
    mobilityResolvers.startFuellingTransaction(
      { energyStationId: '6901', pumpId: '6901-1', encryptedDeviceUniqueId: signed('phone-1') },
      context,
    );
  expect(reasonOf(start)).toContain('device-not-enrolled');
  deviceResolvers.sentPincodeForCertificateEnrolment({}, context);
  const certificateDetails = {
    devicePublicKey: publicKey('spki'),
    encryptedDeviceUniqueId: signed('phone-1'),
    twoFACode: mailedCode(),
  };
  expect(
    deviceResolvers.enrolDeviceWithCertificate({ certificateDetails, appSignature }, context),
  ).toBe(true);
  expect(start()).toMatchObject({ transactionStatus: 'ReadyToStart' });
});
