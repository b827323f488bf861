import { type ComponentType, useEffect, useState } from 'react';
import { afterInteractions } from '@/ui/afterInteractions';

/** For what works in the background: its code is fetched when the screen in front has come to rest. */
export function drawLater(load: () => Promise<ComponentType>): ComponentType {
  return function Later() {
    const [Loaded, setLoaded] = useState<ComponentType>();
    useEffect(() => {
      const task = afterInteractions(() => {
        // Without a network the app does without it until the next start.
        load().then((component) => setLoaded(() => component), ignore);
      });
      return () => task.cancel();
    }, []);
    return Loaded ? <Loaded /> : null;
  };
}

const ignore = () => undefined;
