import {
  type ComponentType,
  startTransition,
  useDeferredValue,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { reloadApp } from '@/platform/reloadApp';
import { ScreenLoader } from './ScreenLoader';

export type LazyScreen<Props extends object = object> = ComponentType<Props> & {
  /** Fetches the screen's code ahead, so that opening it shows it at once. */
  preload: () => Promise<void>;
};

type LazyScreenOptions<Props> = {
  /** For what lies over the screens: how the customer leaves it before it has come. */
  getGoBack?: (props: Props) => () => void;
};

/**
 * A screen whose code is fetched when it is first opened:
 *
 *     lazyScreen(() => import('./screens/ReceiptsScreen').then((file) => file.ReceiptsScreen))
 *
 * Unlike React's own `lazy` it can be fetched ahead, and tried again after a lost connection.
 */
export function lazyScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { getGoBack }: LazyScreenOptions<Props> = {},
): LazyScreen<Props> {
  let Loaded: ComponentType<Props> | undefined;
  const preload = async () => {
    Loaded ??= await load();
  };

  function Screen(props: Props) {
    const [progress, setProgress] = useState<'loading' | 'retrying' | 'loaded' | 'failed'>(
      Loaded ? 'loaded' : 'loading',
    );
    const { isInternetReachable } = useInternetStatus();
    const giveUp = useEffectEvent(() => {
      // A release may have come since the page was opened, whose server no longer has the files of the one before.
      if (progress === 'retrying' && isInternetReachable) reloadApp();
      setProgress('failed');
    });
    const isFetching = progress === 'loading' || progress === 'retrying';
    useEffect(() => {
      if (isFetching) preload().then(() => startTransition(() => setProgress('loaded')), giveUp);
    }, [isFetching]);

    // A whole screen takes longer to draw than a frame may: the press is answered first.
    const isItsTurn = useDeferredValue(true, false);

    if (Loaded) return isItsTurn ? <Loaded {...props} /> : null;
    return (
      <ScreenLoader
        onRetry={progress === 'failed' ? () => setProgress('retrying') : undefined}
        onBack={getGoBack?.(props)}
      />
    );
  }

  return Object.assign(Screen, { preload });
}
