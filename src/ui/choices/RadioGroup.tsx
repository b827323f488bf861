import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { moveBetweenActions, moveThroughChoices } from '../accessibility/moveThroughRows';

type Props = {
  /** For screen readers. */
  label?: string;
  /** A choice does more than to show as chosen, such as leaving the screen. */
  actsAtOnce?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Choices of which one counts. The arrow keys choose the next one or, where that acts at once, only lead there. */
export function RadioGroup({ label, actsAtOnce = false, ...props }: Props) {
  return (
    <View
      {...props}
      role="radiogroup"
      aria-label={label}
      onKeyDown={actsAtOnce ? moveBetweenActions : moveThroughChoices}
    />
  );
}
