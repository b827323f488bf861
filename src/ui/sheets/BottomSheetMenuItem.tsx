/*
 * Turns a title and an icon into a ListItem row, and passes the remaining props, press handlers
 * included, on to that ListItem.
 */
import type { StyleProp, TextStyle } from 'react-native';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem, type ListItemProps } from '../lists/ListItem';

/**
 * `children` is left out because the row builds its own content from `icon` and `title`.
 */
export type BottomSheetMenuItemProps = Omit<ListItemProps, 'children'> & {
  title: string;
  icon?: IconSource;
  iconColor?: string;
  titleStyle?: StyleProp<TextStyle>;
};

/** One choice of a menu. Pressing it doesn't close the sheet: its handler does, when it wants to. */
export function BottomSheetMenuItem({
  title,
  icon,
  iconColor,
  titleStyle,
  containerStyle,
  ...props
}: BottomSheetMenuItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  // `containerStyle` follows the row's own padding and can override it. The default icon colour
  // steps in only when `iconColor` is null or undefined.
  return (
    <ListItem {...props} containerStyle={[styles.row, containerStyle]}>
      <ListItem.Content direction="horizontal" style={styles.content}>
        {icon && <ListItem.Icon source={icon} color={iconColor ?? theme.colors.colorNeutral600} />}
        {title && <ListItem.Title style={titleStyle}>{title}</ListItem.Title>}
      </ListItem.Content>
    </ListItem>
  );
}

/**
 * The gap applies only between icon and title, so a row without an icon starts right at the
 * padding.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { paddingHorizontal: spacing.m, paddingVertical: spacing.m },
  content: { justifyContent: 'flex-start', gap: spacing.m },
}));
