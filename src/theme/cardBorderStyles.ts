import { StyleSheet, type ViewStyle } from 'react-native';
import { Shadows } from './shadows';
import type { Theme } from './theme';

/** The edge and shadow that the cards of the home screen share. */
export const cardBorderStyles = ({
  borderRadius,
  colors,
}: Pick<Theme, 'borderRadius' | 'colors'>): ViewStyle => ({
  borderRadius: borderRadius.m,
  borderWidth: StyleSheet.hairlineWidth,
  borderColor: colors.featureCardBorderColor,
  ...Shadows.shadowHomeCard,
});
