import { createContext, type ReactNode, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { create } from 'zustand';
import { makeTestID } from '@/app/testing/testId';

export type ToastVariant = 'default' | 'error' | 'warning';

export type ToastRecord = {
  visible: boolean;
  text: string;
  testID?: string;
  variant?: ToastVariant;
  /** Names the action; without it there is none. */
  actionText?: string;
  onPress?: () => void;
  /** Its action does more than close it, so the keyboard gets there at once. */
  isOffer?: boolean;
  onClose?: () => void;
  /** In milliseconds; 0 keeps the toast until something else ends it. */
  autoClose?: number;
  /** From the bottom of the screen. */
  offset?: number;
  withHapticFeedback?: boolean;
  /** Before the text, for instance an icon. */
  renderLeftText?: ReactNode;
  /** Added to the distance from the top while the toast sits above the keyboard. */
  keyboardOffset?: number;
  /** Each one that is given runs once the toast can be read. */
  onDidAppear?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const initialToast: ToastRecord = {
  visible: false,
  text: '',
  testID: makeTestID('errorToast'),
};

type ToastStore = {
  toast: ToastRecord;
  /** How much of the bottom of the screen a toast covers, also one for an error. */
  coveredByToast: number;
  /** The last of them is laid under the toast that shows. */
  toastDefaults: readonly Partial<ToastRecord>[];
  /** A window lies over the whole app, and shows the toasts. */
  areScreensCovered: boolean;
  actions: {
    setToast(toast: ToastRecord | ((current: ToastRecord) => ToastRecord)): void;
    setCoveredByToast(coveredByToast: number): void;
    /** Gives how to take them away again. */
    addToastDefaults(defaults: Partial<ToastRecord>): () => void;
    /** Gives how to uncover them. */
    coverScreens(): () => void;
  };
};

/** The one toast of the app. */
export const useToastStore = create<ToastStore>((set) => ({
  toast: initialToast,
  coveredByToast: 0,
  toastDefaults: [],
  areScreensCovered: false,
  actions: {
    setToast: (next) =>
      set(({ toast }) => ({ toast: typeof next === 'function' ? next(toast) : next })),
    setCoveredByToast: (coveredByToast) => set({ coveredByToast }),
    addToastDefaults(defaults) {
      set(({ toastDefaults }) => ({ toastDefaults: [...toastDefaults, defaults] }));
      return () =>
        set(({ toastDefaults }) => ({
          toastDefaults: toastDefaults.filter((each) => each !== defaults),
        }));
    },
    coverScreens() {
      set({ areScreensCovered: true });
      return () => set({ areScreensCovered: false });
    },
  },
}));

export const useToastActions = () => useToastStore((state) => state.actions);

export const useCoveredByToast = () => useToastStore((state) => state.coveredByToast);

export const useToastState = () => useToastStore((state) => state.toast);

/** Whether this is a window above the app, of which only one shows at a time. */
export const WindowContext = createContext(false);

/** Whether toasts that are drawn here can be seen. */
export function useAreToastsSeen(): boolean {
  const isWindow = useContext(WindowContext);
  return useToastStore((state) => state.areScreensCovered) === isWindow;
}

/** A window covers the bars that the screens make room for. */
export function useToastDefaults() {
  const isWindow = useContext(WindowContext);
  return useToastStore((state) => (isWindow ? undefined : state.toastDefaults.at(-1)));
}
