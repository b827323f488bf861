import { createPendingCounter } from '@/app/helpers/createPendingCounter';

const pending = createPendingCounter();

/** Until this is answered, asking for the basket or its context would give what was. */
export const countAsMutating = pending.countIn;

/** A new line or another handover is on its way. */
export const useIsMutating = pending.useIsPending;
