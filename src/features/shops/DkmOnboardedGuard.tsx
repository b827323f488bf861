import type { ReactNode } from 'react';

/** For screens that need the customer's preferred store and list. For now it lets everybody through. */
export const DkmOnboardedGuard = ({ children }: { children?: ReactNode }) => children;
