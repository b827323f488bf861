import { useWindowDimensions } from 'react-native';
import { Illustration } from '@/theme/illustrations/Illustration';
import type { IllustrationSource } from '@/theme/illustrations/illustrationSource';

const HEIGHT = 250;
/** Of the window's height: what to do next stands below, and has to be in sight. */
const LARGEST_SHARE = 0.3;

export function SessionIllustration({ source }: { source: IllustrationSource }) {
  const { height } = useWindowDimensions();
  return <Illustration source={source} height={Math.min(HEIGHT, LARGEST_SHARE * height)} />;
}
