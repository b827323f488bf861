/*
 * Draws the pictures beside the texts of a list row: chevron, icon, image and step number. All but
 * the chevron take `disabled` and `destructive` from the row's context and colour themselves by
 * them. A caller's `style` comes last and wins over what is set here, while the icon's `color`
 * prop gives way to the row's state. With large letters the chevron, and an icon aligned to the
 * top, move down to stay level with the title's first line.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { RawSvg } from '@/theme/icons/RawSvg';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import type { BaseTextProps } from '../text/BaseText';
import { Text } from '../text/Text';
import { Image, type ImageProps } from '../media/Image';
import { useRowState } from './rowState';

type RawSvgProps = ComponentProps<typeof RawSvg>;

export function Chevron({ style, ...props }: Partial<RawSvgProps>) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // Source, colour and `accessible` stand before the spread, so they are defaults a caller may
  // replace; the style is merged instead.
  return (
    <RawSvg
      source="FunctionalChevronRight"
      color={theme.colors.colorNeutral300}
      accessible={false}
      {...props}
      style={[styles.chevron, style]}
    />
  );
}

/** Unlike the other parts, an icon stays red when its row is both destructive and disabled. */
export function RowIcon({ color, style, ...props }: ComponentProps<typeof Icon>) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { disabled, destructive } = useRowState();
  // The caller's colour counts only in a row that is neither destructive nor disabled. Outside a
  // row the context is empty, so it counts there too.
  const stateColor = destructive
    ? theme.colors.errorForeground
    : disabled
      ? theme.colors.colorNeutral500
      : color;
  // A style may be a nested array, so it is flattened before its alignment can be read. An icon
  // centred in the row needs no drop, as its place doesn't depend on the first line.
  const isAtTop = StyleSheet.flatten(style)?.alignSelf === 'flex-start';
  return (
    <Icon
      {...props}
      color={stateColor}
      style={[styles.centred, isAtTop && styles.besideTitle, style]}
    />
  );
}

export function RowImage({ style, ...props }: ImageProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { disabled, destructive } = useRowState();
  // The later tint wins: in a row that is both destructive and disabled the image gets the
  // disabled grey, unlike an icon. A tint recolours each pixel that isn't transparent.
  return (
    <Image
      resizeMode="contain"
      {...props}
      style={[
        styles.centred,
        styles.image,
        destructive && styles.destructiveTint,
        disabled && styles.disabledTint,
        style,
      ]}
    />
  );
}

/**
 * With `maxItems` 3, steps 1 and 2 have a line below them and step 3 has none. Left out, it is 0,
 * and steps counted from 1 have no line. The other props go to the text of the number.
 */
export type ItemNumberProps = BaseTextProps & { itemNumber: number; maxItems?: number };

/** A numbered step; a line leads down from it to the next one. */
export function ItemNumber({ itemNumber, maxItems = 0, style, ...props }: ItemNumberProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { disabled, destructive } = useRowState();
  // The step stretches to the height of the row and the line takes what the circle leaves of it,
  // so the line grows with the row's texts.
  return (
    <View style={styles.step}>
      <View style={styles.circle}>
        <Text.Subtext
          {...props}
          style={[
            styles.number,
            destructive && styles.destructiveNumber,
            disabled && styles.disabledNumber,
            style,
          ]}
        >
          {itemNumber}
        </Text.Subtext>
      </View>
      {itemNumber < maxItems && <View style={styles.line} />}
    </View>
  );
}

/**
 * Half, because the middle of a line goes down by half of what the line grows. If the line height
 * were 24, a font scale of 1.5 would give (1.5 - 1) * 12 = 6. Scales below 1 count as 1, so
 * nothing moves up.
 */
const HALF_LINE = FontStyles.fontStyleBodyMedium.lineHeight / 2;

/** What stands beside the first line of a title goes down with its middle when letters are large. */
const getDrop = ({ fontScale }: { fontScale: number }) => (Math.max(1, fontScale) - 1) * HALF_LINE;

/**
 * The chevron has its drop above and below, so its margins stay equal; `besideTitle` adds it above
 * only.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, spacing }, _, { textSize }) => ({
    centred: { alignSelf: 'center' },
    besideTitle: { marginTop: getDrop(textSize) },
    chevron: { marginVertical: spacing.xxs + getDrop(textSize) },
    image: { marginRight: spacing.m },
    destructiveTint: { tintColor: colors.errorForeground },
    disabledTint: { tintColor: colors.colorNeutral500 },
    step: { alignItems: 'center', alignSelf: 'stretch' },
    circle: {
      width: spacing.xl,
      height: spacing.xl,
      borderRadius: borderRadius.max,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.colorNeutral800,
    },
    number: { color: colors.colorNeutral000 },
    destructiveNumber: { color: colors.errorForeground },
    disabledNumber: { color: colors.colorNeutral500 },
    line: { flex: 1, width: 1, backgroundColor: colors.colorNeutral300 },
  }),
);
