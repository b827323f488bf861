import { defineSave } from '@/app/cache/defineSave';
import {
  activatePurchaseStatisticsDocument,
  getPurchaseStatisticsActivationStatusDocument,
} from '../operations';
import { PURCHASE_STATISTICS_KEYS } from './queryKeys';

const STATUS = PURCHASE_STATISTICS_KEYS.purchaseStatisticsActivationStatus;

/** The customer allows that purchases are looked at. Gives whether they are. */
export const allowStatistics = defineSave<void, boolean>({
  name: 'documents.allowStatistics',
  send: async (_input, { request }) =>
    (await request(activatePurchaseStatisticsDocument, {})).activatePurchaseStatistics === true,
  find: async (_input, { request }) =>
    (await request(getPurchaseStatisticsActivationStatusDocument, {}))
      .purchaseStatisticsActivationStatus || undefined,
  outdates: () => [STATUS],
}).showIn(STATUS, (data, _input, isActive) =>
  isActive ? { ...data, purchaseStatisticsActivationStatus: true } : data,
);
