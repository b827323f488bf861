import type { ReactNode } from 'react';
import { useRiloBrand } from '../brand';
import { OnboardedGuard } from './OnboardedGuard';

/** For screens that need the customer's store and list of the second brand. */
export const RiloOnboardedGuard = ({ children }: { children?: ReactNode }) => (
  <OnboardedGuard brand={useRiloBrand()}>{children}</OnboardedGuard>
);
