import { create } from 'zustand';

/** Lets the gallery and the tests try text sizes that the device at hand doesn't report. */
const useOverrideStore = create<{ fontScale?: number }>(() => ({}));

export const useFontScaleOverride = () => useOverrideStore((state) => state.fontScale);

export const overrideFontScale = (fontScale: number | undefined) =>
  useOverrideStore.setState({ fontScale });
