import { useRiloBrand } from '../brand';
import { type GuardProps, OnboardedGuard } from './OnboardedGuard';
import { RiloAccountGuard } from './RiloAccountGuard';

/** For screens that need the customer's account, store and list of the second brand. */
export const RiloOnboardedGuard = (props: GuardProps) => (
  <RiloAccountGuard onClose={props.onClose}>
    <StoreAndListGuard {...props} />
  </RiloAccountGuard>
);

const StoreAndListGuard = (props: GuardProps) => (
  <OnboardedGuard brand={useRiloBrand()} {...props} />
);
