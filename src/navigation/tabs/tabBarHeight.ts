import { createContext } from 'react';

/** For what is inside the tabs. The tab library has a context of its own, which would bring its tabs into the start. */
export const TabBarHeightContext = createContext<number | undefined>(undefined);
