import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useBackgroundEffect } from '@/app/device/useBackgroundEffect';
import { useForegroundEffect } from '@/app/device/useForegroundEffect';
import { ImpressionClock } from './ImpressionClock';

/** Decides for one screen when its banners are measured, and when those in sight are reported. */
export function useBannerTracking() {
  const [clock] = useState(() => new ImpressionClock());

  useFocusEffect(
    useCallback(() => {
      clock.invokeImpression();
      return clock.leaveScreen;
    }, [clock]),
  );
  useForegroundEffect(clock.invokeImpression);
  useBackgroundEffect(clock.stop);
  useEffect(() => clock.stop, [clock]);

  return clock.context;
}
