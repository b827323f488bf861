import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';

/** What the app puts around every screen, for tests of web views. */
export const Surroundings = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <SafeAreaProvider initialMetrics={METRICS}>{children}</SafeAreaProvider>
  </QueryClientProvider>
);

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
