import { makeTestID } from '@/app/testing/testId';
import type { IconSource } from '@/theme/icons/iconSource';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from './ListItem';

type MenuItemProps = {
  title: string;
  subtitle?: string;
  /** Takes the place of the subtitle's grey. */
  subtitleColor?: string;
  icon?: IconSource;
  iconColor?: string;
  /** A word that stands out, such as "New". */
  tag?: string;
  /** Leads out of the app. */
  isLink?: boolean;
  /** What a screen reader adds to the title. */
  accessibilityHint?: string;
  testID?: string;
  onPress: () => void;
};

/** A row that leads on to another page. */
export function MenuItem({
  title,
  subtitle,
  subtitleColor,
  icon,
  iconColor,
  tag,
  isLink = false,
  accessibilityHint = subtitle,
  testID,
  onPress,
}: MenuItemProps) {
  const { colors } = useThemedStyles().theme;
  return (
    <ListItem
      bottomDivider
      accessibilityRole={isLink ? 'link' : 'button'}
      accessibilityLabel={tag ? `${title}, ${tag}` : title}
      accessibilityHint={accessibilityHint}
      testID={testID && makeTestID(testID)}
      onPress={onPress}
    >
      {icon && <ListItem.Icon source={icon} color={iconColor ?? colors.colorNeutral800} />}
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle && (
          <ListItem.Subtitle style={subtitleColor ? { color: subtitleColor } : undefined}>
            {subtitle}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      {tag && <ListItem.Tag text={tag} />}
      <ListItem.Chevron source={isLink ? 'FunctionalExternalLink' : 'FunctionalChevronRight'} />
    </ListItem>
  );
}
