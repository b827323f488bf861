import { Children, type ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary';

const Nothing = () => null;

/** A part of a screen that can't be drawn, because of a malformed answer for instance, is left out. The others stay. */
export const Section = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary FallBack={Nothing}>{children}</ErrorBoundary>
);

/** For a column of them: each child is one. */
export const Sections = ({ children }: { children: ReactNode }) =>
  Children.map(children, (child) => child && <Section>{child}</Section>);
