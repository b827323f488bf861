import type { ReactNode } from 'react';
import { ToastHost } from '../moving';

/** Draws the app's one toast above the screens and takes it away again. It stands inside the navigation container. */
export const ToastProvider = ({ children }: { children?: ReactNode }) => (
  <>
    {children}
    <ToastHost />
  </>
);
