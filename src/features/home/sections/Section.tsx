import type { ReactNode } from 'react';
import { ErrorBoundary } from '@/app/errors/ErrorBoundary';

const Nothing = () => null;

/** A part of the home screen that can't be drawn is left out, and the others stay. */
export const Section = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary FallBack={Nothing}>{children}</ErrorBoundary>
);
