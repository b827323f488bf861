import { useRiloBrand } from '../brand';
import { type GuardProps, OnboardedGuard } from './OnboardedGuard';

/** For screens that need the customer's store and list of the second brand. */
export const RiloOnboardedGuard = (props: GuardProps) => (
  <OnboardedGuard brand={useRiloBrand()} {...props} />
);
