import { linkPushDevice, pushDevices, removePushDevice } from '../world/pushDevices.ts';
import { signedIn, type Context } from './context.ts';

type Named = { deviceId: string };

export const pushDeviceResolvers = {
  notificareLinkDevice: ({ deviceId }: Named, context: Context) => {
    linkPushDevice(deviceId, signedIn(context).sub);
    return { deviceId };
  },
  /** A late farewell must not take the device away from whoever uses it by now. */
  notificareRemoveDevice: ({ deviceId }: Named, context: Context) => {
    if (pushDevices.get(deviceId).owner === signedIn(context).sub) removePushDevice(deviceId);
    return { deviceId };
  },
  setNotificareDeviceId: (_: object, context: Context) => Boolean(signedIn(context)),
};
