import { createAnimatedComponent } from 'react-native-reanimated';
import { Text } from './Text';

/** Headers that take style values driven by an animation. Apart, since most texts never move. */
export const AnimatedText = {
  Header2: createAnimatedComponent(Text.Header2),
  Header3: createAnimatedComponent(Text.Header3),
};
