import { useDeviceAppearance } from './deviceAppearance';

/** Sizes are written in pixels, which the browser leaves as they are: texts have to grow here. */
export const useTextMagnification = () =>
  useDeviceAppearance((device) => device.textSize.fontScale);
