import type { ReactNode } from 'react';
import { APIErrorBoundary } from './APIErrorBoundary';
import { ErrorBoundary } from './ErrorBoundary';

/** Tells the customer what goes wrong in this part of the app, and keeps the rest of it usable. */
export const ErrorWrapper = ({ children }: { children?: ReactNode }) => (
  <APIErrorBoundary>
    <ErrorBoundary>{children}</ErrorBoundary>
  </APIErrorBoundary>
);
