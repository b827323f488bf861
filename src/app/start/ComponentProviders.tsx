import type { ReactNode } from 'react';
import { PortalProvider } from '@/ui/portal/PortalProvider';
import { BottomSheetProvider } from '@/ui/sheets/BottomSheetProvider';
import { ToastProvider } from '@/ui/toasts/ToastProvider';

/** What the component kit draws above the screens. */
export const ComponentProviders = ({ children }: { children?: ReactNode }) => (
  <PortalProvider>
    <BottomSheetProvider>
      <ToastProvider>{children}</ToastProvider>
    </BottomSheetProvider>
  </PortalProvider>
);
