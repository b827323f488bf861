import type { ComponentProps } from 'react';
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { createAnimatedComponent } from 'react-native-reanimated';
import { useRefreshing } from './useRefreshing';

const AnimatedRefreshControl = createAnimatedComponent(NativeRefreshControl);

type AnimatedProps = ComponentProps<typeof AnimatedRefreshControl>;

export type RefreshControlProps = Omit<
  ComponentProps<typeof NativeRefreshControl>,
  'onRefresh' | 'refreshing'
> & {
  entering?: AnimatedProps['entering'];
  exiting?: AnimatedProps['exiting'];
  /** The sign of refreshing goes when this has settled, well or badly. */
  onRefresh: () => unknown;
};

/** Pull to refresh, for the `refreshControl` of any list or scroll view. */
export function RefreshControl({ onRefresh, ...props }: RefreshControlProps) {
  return <AnimatedRefreshControl {...props} {...useRefreshing(onRefresh)} />;
}
