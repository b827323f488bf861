import { useEffect, useState } from 'react';
import { keepAwake } from '@/platform/keepAwake';

/** While it is on the screen stays lit. It ends with the recipe. */
export function useCookingMode() {
  const [isCookingModeEnabled, setIsEnabled] = useState(false);
  useEffect(() => () => void keepAwake.release().catch(() => undefined), []);
  return {
    isCookingModeEnabled,
    /** Tells whether it is on by now. Where the device refuses, it stays as it was. */
    async toggleCookingMode(): Promise<boolean> {
      const isOn = !isCookingModeEnabled;
      try {
        await (isOn ? keepAwake.request() : keepAwake.release());
      } catch {
        return false;
      }
      setIsEnabled(isOn);
      return isOn;
    },
  };
}
