import { randomUUID } from 'node:crypto';
import { hasHistory } from '../world/customers.ts';
import { now } from '../control/state.ts';
import { devices, deviceThatSigned, type AppSignature } from '../world/devices.ts';
import {
  FUEL_PRICE,
  KWH_PRICE,
  plugsOf,
  pumpsOf,
  STATIONS,
  stationsAround,
  type Station,
} from '../world/energy.ts';
import { euro } from '../world/language.ts';
import { payments } from '../world/payments.ts';
import { round } from '../world/products.ts';
import { saved } from '../world/saved.ts';
import { isSignedBy } from '../world/signatures.ts';
import { registered, type Context } from './context.ts';
import { badRequest, forbidden, notFound } from './refusal.ts';

/** A fuelling or charging session; its state follows from the time that has passed. */
type Session = {
  id: string;
  kind: 'FUEL' | 'CHARGE';
  stationId: number;
  /** Pump or plug. */
  outlet: string;
  startedAt: string;
  stoppedAt: string | null;
  deviceId: string;
};

type Mobility = {
  isActive: boolean;
  isFuelActive: boolean;
  promoCode: string | null;
  pendingPromoCode: { code: string; date: string } | null;
  sessions: Session[];
  nonce: string | null;
};

const mobility = saved<Mobility>('mobility', (sub) => ({
  isActive: hasHistory(sub),
  isFuelActive: hasHistory(sub),
  promoCode: hasHistory(sub) ? 'FAMILIE' : null,
  pendingPromoCode: null,
  sessions: [],
  nonce: null,
}));

/** Seconds after the start at which the customer begins, and at which the tank is full. */
const BEGINS = 6;
const TANK_FULL = 36;
const LITRES_PER_SECOND = 1.4;
const KILOWATT = 22;
const CODES = ['FAMILIE', 'PETRAVA', 'YELTO'];

export const mobilityResolvers = {
  energyStations: ({
    latitude,
    longitude,
    searchRadius,
    filter,
  }: {
    latitude: number;
    longitude: number;
    searchRadius: number;
    filter?: { energyType?: string[] };
  }) =>
    stationsAround({ latitude, longitude }, searchRadius / 1000)
      .filter(({ kind }) => !filter?.energyType || filter.energyType.includes(kind))
      .map((station) => ({
        id: `${station.kind}-${station.id}`,
        geoCoordinates: { latitude: station.latitude, longitude: station.longitude },
        address: `${station.street}, ${station.postcode} ${station.city}`,
        ...(station.kind === 'FUEL'
          ? { __typename: 'FuelStation', fuelStationId: station.id, name: station.name }
          : {
              __typename: 'ChargingLocation',
              chargingLocationId: station.id,
              isAvailable: plugsOf(station).some(({ isFree }) => isFree),
              operatorName: station.name,
            }),
      })),
  energyStationDetails: ({ id, energyType }: { id: number; energyType: Station['kind'] }) => {
    const station =
      STATIONS.find((known) => known.id === id && known.kind === energyType) ?? notFound('station');
    const address = {
      postalCode: station.postcode,
      city: station.city,
      formatted: { line1: station.street, line2: `${station.postcode} ${station.city}` },
    };
    return station.kind === 'FUEL'
      ? { ...fuelDetails(station), address }
      : { ...chargingDetails(station), address };
  },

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
    const chargedKwhs = round((Math.max(0, seconds - BEGINS) * KILOWATT) / 3600);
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
              productName: 'Euro 95 E10',
            }
          : null,
    };
  },

  stationInformation: (position: { latitude: number; longitude: number }) => {
    const station = stationsAround(position, 1).find(({ kind }) => kind === 'FUEL');
    if (!station) return { location: null, pumpList: [] };
    const isThere = stationsAround(position, 0.15).includes(station);
    return {
      location: {
        locationId: isThere ? String(station.id) : null,
        locationName: station.name,
        locationAddress: `${station.street}, ${station.postcode} ${station.city}`,
      },
      pumpList: isThere ? pumpsOf(station).map(answerPump) : [],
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
        productName: 'Euro 95 E10',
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

const answerPump = ({ id, number, isBusy }: ReturnType<typeof pumpsOf>[number]) => ({
  pumpId: id,
  number,
  status: isBusy ? 'BUSY' : 'FREE',
});

const stationById = (id: number) =>
  STATIONS.find((station) => station.id === id) ?? notFound('station');
const isPumpBusy = (pumpId: string) =>
  STATIONS.some((station) => pumpsOf(station).some(({ id, isBusy }) => isBusy && id === pumpId));

function fuelDetails(station: Station) {
  return {
    __typename: 'FuelLocationDetails',
    name: station.name,
    isAvailable: true,
    products: ['Euro95', 'Euro98', 'Diesel', 'AdBlue'].map((code) => ({ code })),
    pumps: pumpsOf(station).map(({ id, number }) => ({ id, label: String(number) })),
  };
}

function chargingDetails(station: Station) {
  const plugs = plugsOf(station);
  const kinds = Map.groupBy(plugs, ({ connector, power }) => `${connector} ${power}`);
  return {
    __typename: 'ChargingLocationDetails',
    operatorName: station.name,
    isPetravaChargingLocation: true,
    allowsRemoteStart: true,
    connectors: [...kinds.values()].map((same) => {
      const free = same.filter(({ isFree }) => isFree).length;
      const { connector, power, current, price } = same[0]!;
      return {
        connectorType: connector,
        availabilityCount: free,
        hasAvailableConnectors: free > 0,
        powerType: current,
        power: { amount: power, unit: 'KW' },
        priceSummary: { amount: price, unit: 'KWH', currency: 'EUR' },
        priceDetail: {
          currency: 'EUR',
          fixedStartingCost: current === 'DC' ? 0.35 : 0,
          kwhRates: [{ amount: price, unit: 'KWH', limit: null }],
          hourRates:
            current === 'DC'
              ? [
                  { amount: 0, unit: 'HOUR', limit: 1 },
                  { amount: 6, unit: 'HOUR', limit: null },
                ]
              : null,
        },
      };
    }),
    plugs: plugs.map(({ id, label, isFree, connector }) => ({
      id,
      plugLabel: label,
      isAvailable: isFree,
      connectorType: connector,
    })),
  };
}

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
  const session: Session = {
    id: randomUUID(),
    kind,
    stationId: station.id,
    outlet,
    startedAt: now().toISOString(),
    stoppedAt: null,
    deviceId,
  };
  mobility.change(sub, ({ sessions }) => sessions.push(session));
  return { transactionId: session.id, transactionStatus: 'ReadyToStart' };
}

const findSession = (id: string, context: Context) =>
  mobility.get(registered(context).sub).sessions.find((session) => session.id === id) ??
  notFound('transaction');

/** A tank fills by itself; a car charges until it is told to stop. */
function progress({ kind, startedAt, stoppedAt }: Session) {
  const end = stoppedAt ? Date.parse(stoppedAt) : now().getTime();
  const passed = (end - Date.parse(startedAt)) / 1000;
  const isOver = stoppedAt !== null || (kind === 'FUEL' && passed >= TANK_FULL);
  const status = isOver ? 'Completed' : passed < BEGINS ? 'ReadyToStart' : 'InProgress';
  return { status, seconds: kind === 'FUEL' ? Math.min(passed, TANK_FULL) : passed } as const;
}

const litres = (seconds: number) => round(Math.max(0, seconds - BEGINS) * LITRES_PER_SECOND);

function requestCode(code: string, context: Context) {
  if (!CODES.includes(code.trim().toUpperCase()))
    badRequest('unknown-code', 'There is no such code.');
  mobility.change(registered(context).sub, (record) => {
    record.pendingPromoCode = {
      code: code.trim().toUpperCase(),
      date: now().toISOString().slice(0, 10),
    };
  });
}

function answerFuelCode(sub: string) {
  const { promoCode, pendingPromoCode } = mobility.get(sub);
  return {
    activeDiscountCode: promoCode,
    pendingDiscountCode: pendingPromoCode?.code ?? null,
    pendingDiscountCodeDate: pendingPromoCode?.date ?? null,
  };
}
