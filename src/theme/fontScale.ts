import { useWindowDimensions } from 'react-native';
import { useDeviceOverrides } from './deviceOverrides';

/** How much bigger than normal the customer wants texts: 1 is normal. */
export function useFontScale(): number {
  const { fontScale } = useWindowDimensions();
  return useDeviceOverrides((overrides) => overrides.fontScale) ?? fontScale;
}

/** The system enlarges texts by itself. */
export const useTextMagnification = () => 1;
