/** Ends the push messages for the customer on this device. */
type UseDetachPushDevice = () => () => Promise<unknown>;

const nothingToDetach = async () => undefined;
let useDetach: UseDetachPushDevice = () => nothingToDetach;

/** The start of the app hands it in before the first screen is drawn: notifications are a feature. */
export function providePushDevice(useDetachPushDevice: UseDetachPushDevice): void {
  useDetach = useDetachPushDevice;
}

export const useDetachPushDevice: UseDetachPushDevice = () => useDetach();
