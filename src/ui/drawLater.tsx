import { type ComponentType, useEffect, useState } from 'react';
import { noop } from '@/app/helpers/functions';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { afterInteractions } from './afterInteractions';

/**
 * For what nobody waits for: its code is fetched when the screen in front has come to rest. Should that fail, it is
 * fetched again when the connection is back.
 */
export function drawLater<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  return function Later(props: Props) {
    const [Loaded, setLoaded] = useState<ComponentType<Props>>();
    const { isInternetReachable } = useInternetStatus();
    useEffect(() => {
      if (Loaded) return;
      const task = afterInteractions(() => {
        load().then((component) => setLoaded(() => component), noop);
      });
      return () => task.cancel();
    }, [Loaded, isInternetReachable]);
    return Loaded ? <Loaded {...props} /> : null;
  };
}
