import { useEffect, useRef, useState } from 'react';
import { keepAwake } from '@/platform/keepAwake';

/** While it is on the screen stays lit. It ends with the recipe. */
export function useCookingMode() {
  const [isCookingModeEnabled, setIsEnabled] = useState(false);
  const isWanted = useRef(false);
  useEffect(
    () => () => {
      // Another recipe, open in another tab, may need the light still.
      if (isWanted.current) void keepAwake.release().catch(() => undefined);
    },
    [],
  );
  return {
    isCookingModeEnabled,
    /** Tells whether it is on by now. Where the device refuses, it stays as it was. */
    async toggleCookingMode(): Promise<boolean> {
      const isOn = !isCookingModeEnabled;
      isWanted.current = isOn;
      try {
        await (isOn ? keepAwake.request() : keepAwake.release());
      } catch {
        isWanted.current = isCookingModeEnabled;
        return false;
      }
      setIsEnabled(isOn);
      return isOn;
    },
  };
}
