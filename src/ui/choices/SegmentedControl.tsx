/*
 * Picks one of two controls for a row of segments and sets it in a padded column. Icons are drawn
 * by one control, and texts, pictures or any mixture by the other. The choice is made afresh on
 * each render from `values`, and `onChange` goes to the chosen control as it is.
 */
import {
  View,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import type { IconSource } from '@/theme/icons/iconSource';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SegmentedControlWithIcons } from './SegmentedControlWithIcons';
import { SegmentedControlWithTexts } from './SegmentedControlWithTexts';

export type IconSegment = { text?: string; iconSource?: IconSource };
/** A picture needs words for those who can't see it. */
export type PictureSegment = { picture: ImageSourcePropType; accessibilityLabel: string };
export type Segment = string | IconSegment | PictureSegment;

/**
 * Shaped like a native event, so handlers read the index from `nativeEvent`.
 */
export type SegmentChangeEvent = { nativeEvent: { selectedSegmentIndex: number; value?: string } };

export type SegmentedControlProps = {
  values: readonly Segment[];
  selectedIndex?: number;
  onChange?: (event: SegmentChangeEvent) => void;
  enabled?: boolean;
  /**
   * Styles the padded column around the control, whereas `style` goes to the control itself.
   */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** These, `backgroundColor` and `testID` count only for segments of texts or pictures. */
  fontStyle?: TextStyle;
  activeFontStyle?: TextStyle;
  backgroundColor?: string;
  testID?: string;
};

/** Switches a part of the screen between a few views. The caller passes the chosen index back. */
export function SegmentedControl({ containerStyle, values, ...props }: SegmentedControlProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Only these reach the icon control; the text control gets all of `props`.
  const { enabled, onChange, selectedIndex, style } = props;
  // A single text or picture is enough to send all segments to the text control. An empty list
  // goes to the icons, since `every` holds for no values.
  return (
    <View style={[styles.wrapper, containerStyle]}>
      {values.every(isIconSegment) ? (
        <SegmentedControlWithIcons {...{ enabled, onChange, selectedIndex, style, values }} />
      ) : (
        <SegmentedControlWithTexts {...props} values={values} />
      )}
    </View>
  );
}

/**
 * `typeof` has to come first, because `in` throws on a string. An object without `picture` counts
 * as an icon segment, even if it has only a `text`.
 */
const isIconSegment = (value: Segment): value is IconSegment =>
  typeof value === 'object' && !('picture' in value);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  wrapper: { ...COLUMN, paddingHorizontal: spacing.l, backgroundColor: colors.colorNeutral000 },
}));
