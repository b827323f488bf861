import { useCallback } from 'react';
import { env } from '@/app/buildSettings';
import { useCommand } from '@/app/cache/useRequest';
import { useAppCountry } from '@/app/country/appCountry';
import { getLanguageTag } from '@/app/language/languageInfo';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { traceRequestError } from '@/app/server/traceRequestError';
import { Tracing } from '@/identity/tracing/tracing';
import { push } from '@/platform/push';
import { notificareLinkDeviceDocument, setNotificareDeviceIdDocument } from '../operations';

/** Tells the push service who may write to this device, and the back end whose device it is. */
export function useNotificareLinkDevice(appLanguage: string | undefined) {
  const appCountry = useAppCountry();
  const linkDevice = useCommand(notificareLinkDeviceDocument);
  const setDeviceId = useCommand(setNotificareDeviceIdDocument);

  return useCallback(async () => {
    const device = push.getCurrentDevice();
    if (!device) return;
    Tracing.breadcrumb('updateData', 'notificare');
    try {
      await push.describeDevice({ language: getLanguageTag(appLanguage), appCountry });
    } catch (error) {
      void Tracing.traceException(error, {
        'notificare-appLanguage': appLanguage,
        'notificare-appCountry': appCountry,
      });
    }
    // A developer's device would get the customers' messages.
    if (env.isDebugBuild) return;
    Tracing.breadcrumb('linkDevice', 'notificare');
    linkDevice({ deviceId: device.id }).catch(traceRequestError);
    setDeviceId({
      notificareId: device.id,
      appSignature: getTechnicalContext(),
      createdAt: new Date().toISOString(),
    }).catch(traceRequestError);
  }, [appLanguage, appCountry, linkDevice, setDeviceId]);
}
