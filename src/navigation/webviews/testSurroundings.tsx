import { QueryClientProvider } from '@tanstack/react-query';
import type { ReactNode } from 'react';
import { UNSAFE_QUERY_CLIENT_REF } from '@/app/cache/queryClient';
import { PhoneWindow } from '@/app/testing/PhoneWindow';

/** What the app puts around every screen, for tests of web views. */
export const Surroundings = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={UNSAFE_QUERY_CLIENT_REF}>
    <PhoneWindow>{children}</PhoneWindow>
  </QueryClientProvider>
);
