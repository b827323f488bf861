import { View } from 'react-native';
import { DIMENSIONS } from '@/theme/metrics';

const createDivider = (height: number) => {
  const Divider = () => <View style={{ height }} />;
  Divider.displayName = `HomeScreenDivider(${height})`;
  return Divider;
};

const { s, m, l } = DIMENSIONS.spacing;

/** The room between sections. A section that draws nothing takes its own along. */
export const HomeScreenDivider = {
  Small: createDivider(s),
  Medium: createDivider(m),
  Large: createDivider(l),
};
