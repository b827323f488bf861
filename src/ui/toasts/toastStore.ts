import type { ReactNode } from 'react';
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
  /** Laid under every toast that is set. */
  toastDefaults?: Partial<ToastRecord>;
  actions: {
    setToast(toast: ToastRecord | ((current: ToastRecord) => ToastRecord)): void;
    setToastDefaults(toastDefaults?: Partial<ToastRecord>): void;
  };
};

/** The one toast of the app. */
export const useToastStore = create<ToastStore>((set) => ({
  toast: initialToast,
  actions: {
    setToast: (next) =>
      set(({ toast, toastDefaults }) => ({
        toast: { ...toastDefaults, ...(typeof next === 'function' ? next(toast) : next) },
      })),
    setToastDefaults: (toastDefaults) => set({ toastDefaults }),
  },
}));

export const useToastActions = () => useToastStore((state) => state.actions);

export const useToastState = () => useToastStore((state) => state.toast);
