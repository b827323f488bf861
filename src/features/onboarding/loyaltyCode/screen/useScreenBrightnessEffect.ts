import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppLifecycle } from '@/app/device/appLifecycle';
import { useScreenBrightness } from './useScreenBrightness';

/** Scanners need light: full brightness for as long as the screen is really in front of the customer. */
export function useScreenBrightnessEffect() {
  const isFocused = useIsFocused();
  const isInFront = useAppLifecycle() === 'active' && isFocused;
  const { setScreenBrightness, resetScreenBrightness } = useScreenBrightness();
  useEffect(() => {
    if (!isInFront) return undefined;
    setScreenBrightness(1);
    return resetScreenBrightness;
  }, [isInFront, setScreenBrightness, resetScreenBrightness]);
}
