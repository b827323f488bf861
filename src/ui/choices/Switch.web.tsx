/*
 * Draws a switch for the browser from a pressable area, a track and a round thumb. It holds no
 * state: value decides the position, and a press calls onValueChange with the opposite, so the
 * thumb moves only when the caller passes the new value back.
 */
import { StyleSheet, View } from 'react-native';
import { TELLING_COLOR } from '@/theme/tellingColor';
import { useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '../buttons/PressableArea';
import type { SwitchProps } from './Switch';

/** Ours and not the ready-made one, which can't be named after the words beside it. */
export function Switch({
  value = false,
  onValueChange,
  trackColor,
  thumbColor,
  style,
  ...props
}: SwitchProps) {
  const { colors } = useThemedStyles().theme;
  // The default covers undefined only; the comparison makes null count as off too.
  const isOn = value === true;
  // The remaining props are spread before onPress, so none of them can displace the handler that
  // flips the value.
  return (
    <PressableArea
      fingerSized
      accessibilityRole="switch"
      accessibilityState={{ checked: isOn }}
      {...(props as object)}
      onPress={() => void onValueChange?.(!isOn)}
      style={[styles.switch, style]}
    >
      <View
        style={[
          styles.track,
          {
            backgroundColor:
              (isOn ? trackColor?.true : trackColor?.false) ?? colors.colorNeutral200,
          },
        ]}
      />
      <View
        style={[
          styles.thumb,
          { backgroundColor: thumbColor ?? colors.colorNeutral000 },
          isOn ? styles.thumbOn : { borderWidth: 1, borderColor: colors.colorNeutral400 },
        ]}
      />
    </PressableArea>
  );
}

/**
 * The thumb is 22 wide in a switch of 40, so a shift of 18 brings it exactly to the far end.
 */
const styles = StyleSheet.create({
  switch: { ...TELLING_COLOR, width: 40, height: 24, justifyContent: 'center' },
  track: {
    height: 16,
    marginHorizontal: 2,
    borderRadius: 8,
    transitionDuration: '150ms',
  } as object,
  thumb: {
    position: 'absolute',
    width: 22,
    height: 22,
    borderRadius: 11,
    boxShadow: '0 1px 3px rgba(27, 31, 39, 0.35)',
    transitionDuration: '150ms',
  } as object,
  thumbOn: { transform: [{ translateX: 18 }] },
});
