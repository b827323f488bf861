import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** For `render` and `renderHook`: a device of which nothing covers the edges, or so much at the bottom. */
export const withInsets = ({ bottom = 0 } = {}) => ({
  wrapper: ({ children }: PropsWithChildren) => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom, left: 0 }}>
      {children}
    </SafeAreaInsetsContext>
  ),
});
