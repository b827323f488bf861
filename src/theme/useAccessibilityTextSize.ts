import { useDeviceAppearance } from './deviceAppearance';

/** Tells which of three groups the customer's text size falls into; layouts turn into a column for large texts. */
export const useAccessibilityTextSize = () => useDeviceAppearance((device) => device.textSize);
