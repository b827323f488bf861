import { useDkmBrand } from '../brand';
import { type GuardProps, OnboardedGuard } from './OnboardedGuard';

/** For screens that need the customer's store and list of the main brand. */
export const DkmOnboardedGuard = (props: GuardProps) => (
  <OnboardedGuard brand={useDkmBrand()} {...props} />
);
