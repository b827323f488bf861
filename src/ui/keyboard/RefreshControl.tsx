import type { ComponentProps } from 'react';
import { RefreshControl as NativeRefreshControl } from 'react-native';
import { createAnimatedComponent } from 'react-native-reanimated';
import { useRefreshing } from './useRefreshing';

const AnimatedRefreshControl = createAnimatedComponent(NativeRefreshControl);

export type RefreshControlProps = Omit<
  ComponentProps<typeof AnimatedRefreshControl>,
  'onRefresh' | 'refreshing'
> & {
  /** The sign of refreshing goes when this has settled, well or badly. */
  onRefresh: () => unknown;
};

/** Pull to refresh, for the `refreshControl` of any list or scroll view. */
export function RefreshControl({ onRefresh, ...props }: RefreshControlProps) {
  return <AnimatedRefreshControl {...props} {...useRefreshing(onRefresh)} />;
}
