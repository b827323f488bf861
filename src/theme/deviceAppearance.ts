import { Appearance, Dimensions } from 'react-native';
import { create } from 'zustand';
import { allowDarkSystemColors } from '@/platform/systemColors';
import { readFontScale } from './fontScale';
import { useThemeStore } from './themeStore';

export type AccessibilityTextSize = Readonly<{
  fontScale: number;
  isLargeTextUser: boolean;
  isMediumTextUser: boolean;
  isSmallTextUser: boolean;
}>;

type DeviceAppearance = Readonly<{ isDark: boolean; textSize: AccessibilityTextSize }>;

let overrides: { isDark?: boolean; fontScale?: number } = {};

const describeTextSize = (fontScale: number): AccessibilityTextSize => ({
  fontScale,
  isLargeTextUser: fontScale > 1.5,
  isMediumTextUser: fontScale >= 1 && fontScale <= 1.5,
  isSmallTextUser: fontScale < 1,
});

/** The dark colours are an experiment: the customer's system and the switch in the developer tools must both want them. */
const readIsDark = () =>
  overrides.isDark ?? (readIsDarkAllowed() && Appearance.getColorScheme() === 'dark');

const readIsDarkAllowed = () => useThemeStore.getState().experimental__darkModeEnabled;

// Before the first look at the system's colours: it answers with what the app allows.
allowDarkSystemColors(readIsDarkAllowed());

/**
 * What the device asks of every text and colour. It is followed once for the whole app:
 * nearly every component reads it, and thousands of listeners would be slow to come and go.
 */
export const useDeviceAppearance = create<DeviceAppearance>(() => ({
  isDark: readIsDark(),
  textSize: describeTextSize(readFontScale()),
}));

function update() {
  const { isDark, textSize } = useDeviceAppearance.getState();
  const newIsDark = readIsDark();
  const fontScale = overrides.fontScale ?? readFontScale();
  if (newIsDark === isDark && fontScale === textSize.fontScale) return;
  useDeviceAppearance.setState({
    isDark: newIsDark,
    textSize: fontScale === textSize.fontScale ? textSize : describeTextSize(fontScale),
  });
}

Appearance.addChangeListener(update);
Dimensions.addEventListener('change', update);
useThemeStore.subscribe(({ experimental__darkModeEnabled: isAllowed }, previous) => {
  if (isAllowed !== previous.experimental__darkModeEnabled) allowDarkSystemColors(isAllowed);
  update();
});

/** Lets the gallery and the tests try settings that the device at hand doesn't report. */
export function overrideDevice(changes: typeof overrides) {
  overrides = { ...overrides, ...changes };
  update();
}
