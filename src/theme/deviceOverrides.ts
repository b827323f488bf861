import { create } from 'zustand';

type DeviceOverrides = { fontScale?: number; isDark?: boolean };

/** Lets the gallery and the tests try settings that the device at hand doesn't report. */
export const useDeviceOverrides = create<DeviceOverrides>(() => ({}));

export const overrideDevice = (overrides: DeviceOverrides) =>
  useDeviceOverrides.setState(overrides);
