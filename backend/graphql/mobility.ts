import { randomUUID } from 'node:crypto';
import { now } from '../control/state.ts';
import { devices, deviceThatSigned, type AppSignature } from '../world/devices.ts';
import { FUEL_NAME, FUEL_PRICE, KWH_PRICE, plugsOf, pumpsOf, STATIONS } from '../world/energy.ts';
import { euro } from '../world/language.ts';
import {
  kilowattHours,
  litres,
  mobility,
  progress,
  requestDiscount,
  startSession,
  type Session,
} from '../world/mobility.ts';
import { payments } from '../world/payments.ts';
import { round } from '../world/products.ts';
import { isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { answerPump } from './energyStations.ts';
import { badRequest, forbidden, notFound } from './refusal.ts';

export const mobilityResolvers = {
  startChargingTransaction: (
    {
      energyStationId,
      plugId,
      encryptedDeviceUniqueId,
    }: { energyStationId: string; plugId: string; encryptedDeviceUniqueId: string },
    context: Context,
  ) => begin('CHARGE', energyStationId, plugId, encryptedDeviceUniqueId, context),
  startFuellingTransaction: (
    {
      energyStationId,
      pumpId,
      encryptedDeviceUniqueId,
    }: { energyStationId: string; pumpId: string; encryptedDeviceUniqueId: string },
    context: Context,
  ) => {
    if (isPumpBusy(pumpId)) {
      badRequest('fueling-in-use', 'The pump is in use.');
    }
    return begin('FUEL', energyStationId, pumpId, encryptedDeviceUniqueId, context);
  },
  stopChargingTransaction: ({ transactionId }: { transactionId: string }, context: Context) =>
    mobility.change(registered(context).sub, ({ sessions }) => {
      const session = sessions.find(({ id }) => id === transactionId) ?? notFound('transaction');
      session.stoppedAt ??= now().toISOString();
      return { transactionId };
    }),
  chargingTransactionStatus: ({ transactionId }: { transactionId: string }, context: Context) => {
    const session = findSession(transactionId, context);
    const { seconds, status } = progress(session);
    const chargedKwhs = kilowattHours(seconds);
    const startTimestamp = session.startedAt;
    const details = {
      InProgress: { startTimestamp, chargedKwhs },
      Completed: {
        startTimestamp,
        endTimestamp: session.stoppedAt,
        cost: round(chargedKwhs * KWH_PRICE),
        chargedKwhs,
        vatPercentage: 21,
        currency: 'EUR',
      },
      ReadyToStart: null,
    }[status];
    return {
      __typename: `${status}TransactionStatus`,
      transactionId,
      transactionStatus: status,
      transactionInformation: details,
    };
  },
  fuellingTransactionStatus: ({ transactionId }: { transactionId: string }, context: Context) => {
    const { status, seconds } = progress(findSession(transactionId, context));
    const quantity = litres(seconds);
    return {
      __typename: `Fuel${status}TransactionStatus`,
      transactionId,
      transactionStatus: status,
      transactionInformation:
        status === 'Completed'
          ? {
              quantity,
              unit: 'LITER',
              pricePerUnit: FUEL_PRICE,
              totalCost: round(quantity * FUEL_PRICE),
              productName: FUEL_NAME,
            }
          : null,
    };
  },

  transactionNonce: (_: object, context: Context) =>
    mobility.change(registered(context).sub, (record) => ({
      nonce: (record.nonce = randomUUID()),
    })),
  startFuelTransaction: (
    { fuelTransactionStartRequestArgs: request }: { fuelTransactionStartRequestArgs: StartRequest },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { locationId, pumpId, nonce, sign, appSignature } = request;
    const device = devices.get(sub).find(({ deviceId }) => deviceId === appSignature.deviceId);
    const signed = [locationId, pumpId, appSignature.deviceId, nonce].join('/');
    if (
      !device ||
      mobility.get(sub).nonce !== nonce ||
      !isSignedBy(device.publicKey, signed, sign)
    ) {
      forbidden('cannot-refuel', 'The device may not fuel.');
    }
    if (isPumpBusy(pumpId)) badRequest('pump-busy', 'The pump is in use.');
    mobility.change(sub, (record) => (record.nonce = null));
    const { transactionId } = start('FUEL', locationId, pumpId, appSignature.deviceId, sub);
    return { transactionId, pollingIntervalMs: 2000 };
  },
  transactionStatus: (_: object, context: Context) => {
    const session = mobility
      .get(registered(context).sub)
      .sessions.findLast(({ kind }) => kind === 'FUEL');
    if (!session) return null;
    const { status, seconds } = progress(session);
    const quantity = litres(seconds);
    const pump = pumpsOf(stationById(session.stationId)).find(({ id }) => id === session.outlet);
    return {
      transactionId: session.id,
      creationDate: session.startedAt,
      transactionStatus: { ReadyToStart: 'READY', InProgress: 'STARTED', Completed: 'FINISHED' }[
        status
      ],
      transactionData: {
        productName: FUEL_NAME,
        salesPricePerUnit: `€ ${FUEL_PRICE.toFixed(3).replace('.', ',')}`,
        totalAmount: euro(quantity * FUEL_PRICE),
        totalQuantity: `${quantity.toFixed(3)}l`,
      },
      pump: pump && answerPump(pump),
    };
  },

  fuelStatus: (
    { encryptedDeviceUniqueId }: { encryptedDeviceUniqueId: string },
    context: Context,
  ) => {
    const { sub } = registered(context);
    const { isFuelActive, sessions } = mobility.get(sub);
    const device = deviceThatSigned(sub, encryptedDeviceUniqueId);
    const busy = sessions.find(
      (session) => session.kind === 'FUEL' && progress(session).status !== 'Completed',
    );
    const { iban } = payments.get(sub);
    return {
      activeAppIdentifier: device?.appBundleId ?? null,
      activeFuelFunction: isFuelActive,
      activePaymentFunction: iban !== null,
      busyTransactionId: busy?.id ?? null,
      busyTransactionIdInitiatedFromDeviceId: busy?.deviceId ?? null,
      canCustomerRefuel: isFuelActive && iban !== null && device !== undefined,
      tankoraNotOperationalMsg: null,
      tankoraOperational: true,
      devicePublicKey: device?.publicKey ?? null,
      enrolled: device !== undefined,
      existingPaymentFunction: iban !== null,
      paymentFunctionStatus: {
        paymentFunctionId: iban && 'payment-1',
        exists: iban !== null,
        active: iban !== null,
        busy: false,
        temporarilyBlocked: false,
        maskedIban: iban,
        pendingCancel: false,
        pendingIbanChange: false,
        pendingResendPin: false,
      },
      pendingPaymentFunction: false,
      securelyEnrolled: device !== undefined,
    };
  },
  activateFuelFunction: (_: object, context: Context) => {
    mobility.change(registered(context).sub, (record) => (record.isFuelActive = true));
    return true;
  },
  fuelDiscountCode: (_: object, context: Context) => answerFuelCode(registered(context).sub),
  updateFuelDiscountCodeV2: ({ discountCode }: { discountCode: string }, context: Context) => {
    requestCode(discountCode, context);
    return answerFuelCode(registered(context).sub);
  },
  mobilityStatus: (_: object, context: Context) => ({
    isActive: mobility.get(registered(context).sub).isActive,
  }),
  activateMobility: (_: object, context: Context) => {
    mobility.change(registered(context).sub, (record) => (record.isActive = true));
    return { result: true };
  },
  mobilityPromoCode: (_: object, context: Context) => {
    const { promoCode, pendingPromoCode: pending } = mobility.get(registered(context).sub);
    return {
      promoCode,
      pendingPromoCodeInfo: pending && { promoCode: pending.code, requestedDate: pending.date },
    };
  },
  requestMobilityPromoCodeUpdate: ({ promoCode }: { promoCode: string }, context: Context) => {
    requestCode(promoCode, context);
    return { result: true };
  },
};

type StartRequest = {
  locationId: string;
  pumpId: string;
  nonce: string;
  sign: string;
  appSignature: AppSignature;
};

const stationById = (id: number) =>
  STATIONS.find((station) => station.id === id) ?? notFound('station');
const isPumpBusy = (pumpId: string) =>
  STATIONS.some((station) => pumpsOf(station).some(({ id, isBusy }) => isBusy && id === pumpId));

function begin(
  kind: Session['kind'],
  stationId: string,
  outlet: string,
  signedDeviceId: string,
  context: Context,
) {
  const { sub } = registered(context);
  const device = deviceThatSigned(sub, signedDeviceId);
  if (!device) {
    return forbidden('device-not-enrolled', 'Secure this device first.');
  }
  return start(kind, stationId, outlet, device.deviceId, sub);
}

function start(
  kind: Session['kind'],
  stationId: string,
  outlet: string,
  deviceId: string,
  sub: string,
) {
  const station = stationById(Number(stationId.replace(/^\D+/, '')));
  const outlets = kind === 'FUEL' ? pumpsOf(station) : plugsOf(station);
  if (station.kind !== kind || !outlets.some(({ id }) => id === outlet)) notFound('outlet');
  const session = startSession(sub, { kind, stationId: station.id, outlet, deviceId });
  return { transactionId: session.id, transactionStatus: 'ReadyToStart' };
}

const findSession = (id: string, context: Context) =>
  mobility.get(registered(context).sub).sessions.find((session) => session.id === id) ??
  notFound('transaction');

function requestCode(code: string, context: Context) {
  if (!requestDiscount(registered(context).sub, code)) {
    badRequest('unknown-code', 'There is no such code.');
  }
}

function answerFuelCode(sub: string) {
  const { promoCode, pendingPromoCode } = mobility.get(sub);
  return {
    activeDiscountCode: promoCode,
    pendingDiscountCode: pendingPromoCode?.code ?? null,
    pendingDiscountCodeDate: pendingPromoCode?.date ?? null,
  };
}
