import { useQueryClient } from '@tanstack/react-query';
import { RefusedError } from '@/app/cache/changes/judge';
import { useRequest } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useTranslation } from '@/i18n/useTranslation';
import { MOBILITY_FUELING_KEYS } from '../../device/queryKeys';
import { useDeviceRequest } from '../../device/useDeviceRequest';
import { activateFuelFunctionDocument } from '../../operations';

/** Lets the account fuel. Asking for it twice does no harm. */
export function useActivateFuelFunction(onActivated: () => void) {
  const { t } = useTranslation();
  const client = useQueryClient();
  const activate = useRequest(activateFuelFunctionDocument);
  const [activateFuelFunction, isPending] = useDeviceRequest({
    mutationKey: MOBILITY_FUELING_KEYS.activateFuelFunction,
    async send(_input: void) {
      const answer = await activate({ appSignature: getTechnicalContext() });
      if (answer.activateFuelFunction === false) {
        throw new RefusedError('The server has not activated fuelling');
      }
    },
    async onSuccess() {
      await client.invalidateQueries({ queryKey: MOBILITY_FUELING_KEYS.fuelStatus() });
      onActivated();
    },
    errorMessage: t('errors:Profile.Fuelling.SetUp.Activate.RequestFailed'),
    topic: 'something went wrong while fetching your data',
  });
  return { activateFuelFunction, isPending };
}
