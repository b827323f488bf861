import type { ReactNode } from 'react';

/** Phones find the way back to the control that opened a screen by themselves. */
export const KeyboardPlace = ({ children }: { children: ReactNode }) => children;
