import type { ComponentProps } from 'react';
import { Platform, RefreshControl as NativeRefreshControl } from 'react-native';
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
  /** To leave the whole control out for a while would draw the list anew, from its top. */
  enabled?: boolean;
  /** The sign of refreshing goes when this has settled, well or badly. */
  onRefresh: () => unknown;
};

/** Pull to refresh, for the `refreshControl` of any list or scroll view. */
export function RefreshControl({ onRefresh, enabled = true, ...props }: RefreshControlProps) {
  const refreshing = useRefreshing(onRefresh);
  // On iOS it stands beside the content and can't be switched off; elsewhere it surrounds the content.
  if (!enabled && Platform.OS === 'ios') return null;
  return <AnimatedRefreshControl {...props} enabled={enabled} {...refreshing} />;
}
