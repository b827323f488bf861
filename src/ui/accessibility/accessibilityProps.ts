import type { AccessibilityProps } from 'react-native';

/**
 * The one place that turns roles, states, values and hints into what the platform understands.
 * Phones take them as they are; the browser's side of this file writes `role` and `aria-*`.
 *
 *     <View {...accessibilityProps({ accessibilityRole: 'header', accessibilityLabel: title })}>
 *
 * The kit's own controls do this inside: only plain views and images need it.
 */
export function accessibilityProps<Props extends AccessibilityProps>(
  props: Props,
  _roleOfLabelled?: 'group' | 'img' | 'textbox',
): Props {
  return props;
}
