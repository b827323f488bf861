import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  title: string;
  subtitle?: string;
  /** What a screen reader adds to the title. */
  accessibilityHint?: string;
  /** Leads out of the app. */
  isLink?: boolean;
  onPress: () => void;
};

/** A row of the menus around privacy. */
export function PrivacyMenuItem({
  title,
  subtitle,
  accessibilityHint = subtitle,
  isLink = false,
  onPress,
}: Props) {
  return (
    <ListItem
      bottomDivider
      accessibilityRole={isLink ? 'link' : undefined}
      accessibilityLabel={title}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
    >
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
      </ListItem.Content>
      <ListItem.Chevron source={isLink ? 'FunctionalExternalLink' : 'FunctionalChevronRight'} />
    </ListItem>
  );
}
