import type { SliceCreator } from '@/app/store/slice';

/** The back end refused the device's signature, or the keys are gone from the device. */
export type SeamlessPayDeactivationReason = 'invalid configuration' | 'security removed';

const ACTIVE = {
  isSeamlessPayDeactivatedNotificationShown: false,
  isSeamlessPayDeactivatedAlertShown: false,
  seamlessPayDeactivatedReason: null as SeamlessPayDeactivationReason | null,
  /** The app itself has switched mobile payment off on this device. */
  isSeamlessPayDeactivated: false,
};

const INITIAL_STATE = {
  ...ACTIVE,
  hasBiometricsConfigured: false,
  /** No check for the signing keys has finished yet. */
  isCheckingBiometrics: true,
};

export type SeamlessPaySlice = typeof INITIAL_STATE & {
  showSeamlessPayDeactivation(reason: SeamlessPayDeactivationReason): void;
  resetSeamlessPayDeactivation(): void;
  closeSeamlessPayDeactivatedAlert(): void;
  closeSeamlessPayDeactivatedNotification(): void;
  setBiometricsConfigured(wereKeysFound: boolean): void;
  resetSeamlessPaySlice(): void;
};

export const seamlessPaySlice: SliceCreator<SeamlessPaySlice> = (set) => ({
  ...INITIAL_STATE,
  showSeamlessPayDeactivation: (seamlessPayDeactivatedReason) =>
    set({
      isSeamlessPayDeactivatedNotificationShown: true,
      isSeamlessPayDeactivatedAlertShown: true,
      seamlessPayDeactivatedReason,
      isSeamlessPayDeactivated: true,
    }),
  resetSeamlessPayDeactivation: () => set(ACTIVE),
  closeSeamlessPayDeactivatedAlert: () => set({ isSeamlessPayDeactivatedAlertShown: false }),
  closeSeamlessPayDeactivatedNotification: () =>
    set({ isSeamlessPayDeactivatedNotificationShown: false }),
  setBiometricsConfigured: (hasBiometricsConfigured) =>
    set({ hasBiometricsConfigured, isCheckingBiometrics: false }),
  resetSeamlessPaySlice: () => set(INITIAL_STATE),
});
