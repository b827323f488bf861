/** No page may open the settings of the browser: the customer finds them beside the address. */
export const openAppSettings = async (): Promise<void> => {};

export const canOpenAppSettings = false;

/** A browser asks for no lock. */
export const openLockSettings = async (): Promise<void> => {};
