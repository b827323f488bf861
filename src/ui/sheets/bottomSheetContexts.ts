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
  /**
   * Shows it as soon as the app has come to rest, in place of what an open sheet shows. Returns how to take back
   * just this request: it closes, or never shows, and whatever else is open stays.
   */
  showBottomSheet(request: BottomSheetRequest, options?: BottomSheetOptions): () => void;
  /** Closes at once whatever is open. What has been asked for since still shows. */
  closeBottomSheet(): void;
  /** Runs once, after the sheet has closed, or else before the next one shows. A later callback takes its place. */
  onBottomSheetClosed(callback: () => void): void;
};

/** Two contexts: who only opens sheets isn't drawn again when one opens. */
export const BottomSheetActionsContext = createContext<BottomSheetActions | null>(null);
export const BottomSheetStateContext = createContext<{ isOpen: boolean } | null>(null);
