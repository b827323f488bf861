import type { ReactNode } from 'react';
import { useDkmBrand } from '../brand';
import { OnboardedGuard } from './OnboardedGuard';

/** For screens that need the customer's store and list of the main brand. */
export const DkmOnboardedGuard = ({ children }: { children?: ReactNode }) => (
  <OnboardedGuard brand={useDkmBrand()}>{children}</OnboardedGuard>
);
