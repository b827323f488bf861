import { type ComponentType, startTransition, useDeferredValue, useEffect, useState } from 'react';
import { takeNewRelease } from '@/platform/reloadApp';
import { ScreenLoader } from './ScreenLoader';

export type LazyScreen<Props extends object = object> = ComponentType<Props> & {
  /** Fetches the screen's code ahead, so that opening it shows it at once. */
  preload: () => Promise<void>;
};

type LazyScreenOptions<Props> = {
  /** For what lies over the screens: how the customer leaves it before it has come. */
  getGoBack?: (props: Props) => () => void;
};

type Progress = 'loading' | 'retrying' | 'loaded' | 'unreachable' | 'missing';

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
    const [progress, setProgress] = useState<Progress>(Loaded ? 'loaded' : 'loading');
    useEffect(() => {
      if (progress !== 'loading' && progress !== 'retrying') return;
      const isAskedFor = progress === 'retrying';
      preload().then(
        () => startTransition(() => setProgress('loaded')),
        async () => setProgress((await takeNewRelease({ isAskedFor })) ? 'missing' : 'unreachable'),
      );
    }, [progress]);

    // A whole screen takes longer to draw than a frame may: the press is answered first.
    const isItsTurn = useDeferredValue(true, false);

    if (Loaded) return isItsTurn ? <Loaded {...props} /> : null;
    return (
      <ScreenLoader
        failure={progress === 'unreachable' || progress === 'missing' ? progress : undefined}
        onRetry={() => setProgress('retrying')}
        onBack={getGoBack?.(props)}
      />
    );
  }

  return Object.assign(Screen, { preload });
}
