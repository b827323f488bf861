import type { ReactNode } from 'react';

type ScreenPlaceProps = { children: ReactNode; holdsStack: boolean };

/** Stands around every screen. Phones do by themselves what browsers need it for. */
export const ScreenPlace = ({ children }: ScreenPlaceProps) => children;
