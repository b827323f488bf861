import { createContext, type ReactNode } from 'react';
import type { BottomSheetProps } from './BottomSheet';

export type BottomSheetRequest = {
  component?: ReactNode;
  /** Shown in place of `component`. */
  menuItems?: BottomSheetProps['menuItems'];
  /** Settings of the sheet for this request. */
  props?: Omit<BottomSheetProps, 'ref' | 'isOpen' | 'menuItems' | 'children'>;
};

export type BottomSheetOptions = { themeName?: string };

export type BottomSheetActions = {
  /** Replaces what an open sheet shows. */
  showBottomSheet(request: BottomSheetRequest, options?: BottomSheetOptions): void;
  closeBottomSheet(): void;
  /** Runs once, after the sheet has closed, or else before the next one shows. A later callback takes its place. */
  onBottomSheetClosed(callback: () => void): void;
};

/** Two contexts: who only opens sheets isn't drawn again when one opens. */
export const BottomSheetActionsContext = createContext<BottomSheetActions | null>(null);
export const BottomSheetStateContext = createContext<{ isOpen: boolean } | null>(null);
