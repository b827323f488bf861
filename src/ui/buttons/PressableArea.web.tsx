/*
 * Draws a pressable view for the browser on top of React Native's `Pressable`. The props are first
 * translated by `accessibilityProps`; role, key handling and hit area are then derived from the
 * result and the remaining options. The order of the spreads matters, because a later one replaces
 * what an earlier one set.
 */
import { Pressable, StyleSheet, View, type PressableProps } from 'react-native';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { ignoreBlindPresses } from '../presses/blindPresses.web';
import { keepLostPresses } from '../presses/lostPresses.web';
import type { PressableAreaProps } from './PressableArea';
import { MINIMUM_TOUCH_TARGET } from './useAutoHitSlop';

// Both run once, when this module is loaded, not for each area.
ignoreBlindPresses();
keepLostPresses();

export function PressableArea({
  fingerSized = false,
  containsControls = false,
  hitSlop,
  children,
  ...props
}: PressableAreaProps) {
  const aria = accessibilityProps(props);
  // `pressByKeyboard` gets this role, not the original one: as a `group` the area no longer counts
  // as a button, so Space is added by hand.
  const role = containsControls && aria.role === 'button' ? 'group' : aria.role;
  // An explicit `hitSlop` wins over `fingerSized`, even when it is 0. Finger-sized means at least
  // 48 each way, centred: a view of 100 by 40 gets an area of 100 by 48.
  const hitArea = hitSlop != null ? toInsets(hitSlop) : fingerSized && styles.fingerSized;
  return (
    <Pressable
      {...aria}
      {...pressByKeyboard(aria, role)}
      {...(props.accessible === false && props.disabled && withoutEffect(props))}
      role={role}
    >
      {hitArea
        ? (state) => (
            <>
              <View style={[styles.hitArea, hitArea]} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )
        : children}
    </Pressable>
  );
}

/** A browser takes everything inside something disabled for disabled too: an area that is no control can't be that. */
const withoutEffect = ({ style }: PressableAreaProps): PressableProps => ({
  disabled: false,
  onPress: undefined,
  onLongPress: undefined,
  style: [typeof style === 'function' ? style({ pressed: false }) : style, styles.inert],
});

/** The browser ignores `hitSlop`: an unseen view behind the content catches the press instead. */
const styles = StyleSheet.create({
  inert: { cursor: 'auto' },
  hitArea: { position: 'absolute' },
  fingerSized: {
    top: '50%',
    left: '50%',
    width: '100%',
    height: '100%',
    minWidth: MINIMUM_TOUCH_TARGET,
    minHeight: MINIMUM_TOUCH_TARGET,
    transform: [{ translateX: '-50%' }, { translateY: '-50%' }],
  },
});

/**
 * Negative insets push the edges outwards: 10 becomes `inset: -10`, and `{ top: 8 }` grows the top
 * only.
 */
function toInsets(hitSlop: NonNullable<PressableProps['hitSlop']>) {
  if (typeof hitSlop === 'number') return { inset: -hitSlop };
  const { top = 0, right = 0, bottom = 0, left = 0 } = hitSlop;
  return { top: -top, right: -right, bottom: -bottom, left: -left };
}

/** Enter presses everything, Space buttons only; a link without an address not even Enter. The rest is done here. */
function pressByKeyboard(
  { onPress, onKeyDown: hearKey, disabled }: PressableAreaProps,
  role: string | undefined,
) {
  const missingKeys = role === 'button' ? [] : role === 'link' ? ['Enter'] : [' '];
  const onKeyDown: PressableProps['onKeyDown'] = (event) => {
    hearKey?.(event);
    // Keys bubble up from controls inside; without this check, Space on an inner control would
    // press the area as well.
    const isOwn = event.target === event.currentTarget;
    if (disabled || !isOwn || !missingKeys.includes(event.nativeEvent.key)) return;
    // Space would otherwise scroll the page.
    event.preventDefault();
    // The handler gets a keyboard event here, so it can't count on the position of a press.
    onPress?.(event as never);
  };
  return { onKeyDown };
}
