import { createContext, use } from 'react';

export type RowState = { disabled?: boolean; destructive?: boolean };

/** What a row tells its parts, so that they colour themselves. Outside a row there is nothing to tell. */
export const RowStateContext = createContext<RowState>({});
export const useRowState = () => use(RowStateContext);

/** The id of the row's title, by which a browser names the controls of the row. */
export const RowTitleIdContext = createContext<string | undefined>(undefined);
export const useRowTitleId = () => use(RowTitleIdContext);

/** A screen reader takes the row as a whole; otherwise its texts have to be read one by one. */
export const RowIsReadWholeContext = createContext(false);
export const useIsRowReadWhole = () => use(RowIsReadWholeContext);
