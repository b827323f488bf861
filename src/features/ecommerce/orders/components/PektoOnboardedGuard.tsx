import type { ReactNode } from 'react';

type Props = { children: ReactNode; onClose?: () => void };

/** For what can't be shown before the customer has a handover point. For now it lets everybody through. */
export const PektoOnboardedGuard = ({ children }: Props) => children;
