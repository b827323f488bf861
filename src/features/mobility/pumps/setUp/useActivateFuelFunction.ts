/*
 * Activates fuelling and lets the app know at once. useActivateFuelFunction hands the save to
 * useDeviceRequest, which also gets the callback and the error text. showIn marks the function as
 * active in the cached fuel status, provided that a status is there to extend.
 */
import { RefusedError } from '@/app/cache/changes/judge';
import { defineSave } from '@/app/cache/defineSave';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useTranslation } from '@/i18n/useTranslation';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { useDeviceRequest } from '../../device/useDeviceRequest';
import { activateFuelFunctionDocument } from '../../operations';

const activateFuelling = defineSave<object, true>({
  name: 'mobility.activateFuelling',
  async send(_input, { request }) {
    const appSignature = getTechnicalContext();
    const answer = await request(activateFuelFunctionDocument, { appSignature });
    // Only an explicit false counts as a refusal. Throwing keeps it from reaching the return
    // below, which stands for success.
    if (answer.activateFuelFunction === false) {
      throw new RefusedError('The server has not activated fuelling');
    }
    return true;
  },
  find: 'sendAgain',
  outdates: () => [MOBILITY_FUELING_KEYS.fuelStatus()],
}).showIn(MOBILITY_FUELING_KEYS.fuelStatus(), (data) =>
  data.fuelStatus ? { fuelStatus: { ...data.fuelStatus, activeFuelFunction: true } } : data,
);

/** Lets the account fuel. */
export function useActivateFuelFunction(onActivated: () => void) {
  const { t } = useTranslation();
  const [activateFuelFunction, isPending] = useDeviceRequest({
    mutationKey: MOBILITY_FUELING_KEYS.activateFuelFunction,
    // The void input lets callers start it without an argument, while the save itself takes an
    // object, hence the empty one.
    send: (_input: void) => activateFuelling({}),
    onSuccess: onActivated,
    errorMessage: t('errors:Profile.Fuelling.SetUp.Activate.RequestFailed'),
    topic: 'something went wrong while fetching your data',
  });
  return { activateFuelFunction, isPending };
}
