import type { AccountOperation } from '../mandate/accountOperation';

/** What the texts about the way back from the bank begin with. */
export const TEXTS = {
  LinkAccount: 'Profile.Payments.AcceleratedLinkAccountOwner',
  ChangeAccount: 'Profile.Payments.AcceleratedChangeIban',
} as const satisfies Record<AccountOperation, string>;
