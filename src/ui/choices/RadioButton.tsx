import { useState } from 'react';
import { View } from 'react-native';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CheckControl, type CheckControlProps } from './CheckControl';

export type RadioButtonProps = Omit<CheckControlProps, 'mark' | 'onPress'> & {
  onPress?: () => void;
};

/**
 * The caller owns the choice. Without `checked` the button keeps it: once chosen it stays so.
 * With `checked` alone it only shows the state, for a row that is the control itself.
 */
export function RadioButton({ checked, onPress, ...props }: RadioButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  const [shown, setShown] = useState({ checked, lastChecked: checked });
  if (shown.lastChecked !== checked) setShown({ checked, lastChecked: checked });

  const isDisplay = typeof checked === 'boolean' && !onPress;
  const press = () => {
    if (typeof checked !== 'boolean') setShown({ checked: true, lastChecked: checked });
    onPress?.();
  };
  return (
    <CheckControl
      accessibilityRole="radio"
      containerStyle={styles.container}
      {...props}
      checked={shown.checked}
      onPress={isDisplay ? undefined : press}
      mark={
        <View
          style={[
            styles.ring,
            shown.checked && styles.checkedRing,
            props.disabled && styles.disabledRing,
          ]}
        >
          {shown.checked && <View style={[styles.dot, props.disabled && styles.disabledDot]} />}
        </View>
      }
    />
  );
}

/** For callers that indent a text under the title of a radio item. */
RadioButton.size = 26;

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize } }, isDark) => ({
    container: { padding: 0, margin: 0 },
    ring: {
      width: gridSize * 3,
      height: gridSize * 3,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      // The light scheme's shade can't be told from a dark ground.
      borderColor: isDark ? colors.colorNeutral500 : colors.colorNeutral300,
      borderRadius: borderRadius.max,
    },
    checkedRing: { borderColor: colors.colorPrimary500 },
    disabledRing: { borderColor: colors.colorNeutral300, backgroundColor: colors.colorNeutral100 },
    dot: {
      width: gridSize * 1.5,
      height: gridSize * 1.5,
      borderRadius: borderRadius.max,
      backgroundColor: colors.colorPrimary500,
      ...TELLING_COLOR,
    },
    disabledDot: { backgroundColor: colors.colorNeutral300 },
  }),
);
