import { createContext, use, type ReactNode } from 'react';

export type IconContextValue = { size: number; color: string };

const IconContext = createContext<IconContextValue>({ size: 24, color: 'black' });

export function IconContextProvider({
  value,
  children,
}: {
  value: IconContextValue;
  children?: ReactNode;
}) {
  return <IconContext value={value}>{children}</IconContext>;
}

/** The size and the colour of the icon around. */
export const useIcon = () => use(IconContext);
