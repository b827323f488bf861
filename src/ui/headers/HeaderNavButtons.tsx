import type { ReactElement } from 'react';
import {
  type AccessibilityValue,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '../buttons/Pressable';
import { Text } from '../text/Text';
import { HeaderRow } from './HeaderRow';

/** A control at the end of a header: an icon, an element of your own, words, or icon and words. */
export type HeaderNavButton = {
  icon?: IconSource;
  component?: ReactElement;
  label?: string;
  action?: () => void;
  iconColor?: string;
  disabled?: boolean;
  /** Around the drawn size, for a larger area than a finger's. */
  hitSlop?: PressableProps['hitSlop'];
  /** What an icon means. Needed whenever there are no words. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityValue?: AccessibilityValue;
  /** For what is on or off, such as a heart. */
  isChecked?: boolean;
  testID?: string;
  badgeValue?: number | string;
  badgeStyle?: StyleProp<ViewStyle>;
  badgeTextStyle?: StyleProp<TextStyle>;
};

type HeaderNavButtonsProps = { items: HeaderNavButton[]; style?: StyleProp<ViewStyle> };

export function HeaderNavButtons({ items, style }: HeaderNavButtonsProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <HeaderRow style={[styles.row, style]}>
      {items.map((item) => (
        <NavButton key={getKey(item)} {...item} />
      ))}
    </HeaderRow>
  );
}

/** What can be on or off stays the same control, though its label then says something else. */
const getKey = ({ isChecked, label, accessibilityLabel }: HeaderNavButton) =>
  isChecked === undefined ? (label ?? accessibilityLabel) : 'toggle';

function NavButton({ icon, component, label, action, disabled, ...item }: HeaderNavButton) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorNeutral500, colorNeutral800 } = theme.colors;
  const hasPicture = Boolean(icon ?? component);
  const badge = item.badgeValue ? { text: String(item.badgeValue) } : undefined;
  return (
    <Pressable
      accessibilityRole={hasPicture ? 'imagebutton' : 'button'}
      accessibilityLabel={hasPicture ? item.accessibilityLabel : label}
      accessibilityHint={item.accessibilityHint}
      accessibilityValue={item.accessibilityValue ?? badge}
      accessibilityState={{ disabled, checked: item.isChecked }}
      disabled={disabled}
      hitSlop={item.hitSlop}
      testID={item.testID}
      style={styles.button}
      onPress={action}
    >
      {icon ? (
        <Icon
          source={icon}
          color={disabled ? colorNeutral500 : (item.iconColor ?? colorNeutral800)}
          badgeValue={item.badgeValue}
          badgeStyle={item.badgeStyle}
          badgeTextStyle={item.badgeTextStyle}
          testID={item.accessibilityLabel}
        />
      ) : (
        component
      )}
      {label !== undefined && (
        <Text.Body
          bold
          testID={label}
          style={{
            flexShrink: 1,
            color: disabled ? colorNeutral500 : getPrimaryWords(theme.colors, isDark),
          }}
        >
          {label}
        </Text.Body>
      )}
    </Pressable>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize } }) => ({
  // The last icon keeps its distance from the edge.
  row: { flexShrink: 1, justifyContent: 'flex-end', marginTop: 0, marginRight: -gridSize / 2 },
  /** Icons stand so far apart that the areas of two neighbours meet and don't overlap. */
  button: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 1.5 * gridSize,
  },
}));
