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
  let known: ComponentType<Props> | undefined;
  return function Later(props: Props) {
    const [Loaded, setLoaded] = useState(() => known);
    const { isInternetReachable } = useInternetStatus();
    useEffect(() => {
      if (Loaded) return;
      const task = afterInteractions(() => {
        load().then((component) => {
          known = component;
          setLoaded(() => component);
        }, noop);
      });
      return () => task.cancel();
    }, [Loaded, isInternetReachable]);
    return Loaded ? <Loaded {...props} /> : null;
  };
}
