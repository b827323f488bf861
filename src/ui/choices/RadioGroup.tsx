import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { moveThroughChoices } from '../accessibility/moveThroughRows';

type Props = {
  /** For screen readers. */
  label?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Choices of which one counts. The arrow keys go from one to the next. */
export function RadioGroup({ label, ...props }: Props) {
  return <View {...props} role="radiogroup" aria-label={label} onKeyDown={moveThroughChoices} />;
}
