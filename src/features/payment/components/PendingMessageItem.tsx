/*
 * Renders a clock icon with a title and an optional subtitle, in one of two layouts.
 * `isCollapsible` decides whether the children sit inside an expandable row or follow a plain one.
 */
import type { ReactNode } from 'react';
import { useThemedStyles } from '@/theme/themedStyles';
import { CollapsibleListItem } from '@/ui/lists/CollapsibleListItem';
import { ListItem } from '@/ui/lists/ListItem';

type Props = {
  title: string;
  subtitle?: string;
  /** What belongs to it shows on demand. */
  isCollapsible?: boolean;
  children?: ReactNode;
};

/** Something that the customer has asked for and that takes its time. */
export function PendingMessageItem({ title, subtitle, isCollapsible = false, children }: Props) {
  // Called without a style factory, because only the theme's colours are needed here.
  const { colors } = useThemedStyles().theme;
  // Shared by both layouts. `as const` keeps the icon name and the alignment as literal types
  // instead of widening them to `string`.
  const icon = {
    source: 'FunctionalClock',
    color: colors.colorNeutral800,
    style: { alignSelf: 'flex-start' },
  } as const;
  if (isCollapsible) {
    return (
      <CollapsibleListItem bottomDivider title={title} subtitle={subtitle} leftIcon={icon}>
        <CollapsibleListItem.CollapsibleContent>{children}</CollapsibleListItem.CollapsibleContent>
      </CollapsibleListItem>
    );
  }
  // The children are siblings of the row here, so they are visible at once and lie outside its
  // accessibility label.
  return (
    <>
      <ListItem
        bottomDivider
        accessibilityRole="text"
        accessibilityLabel={title}
        accessibilityHint={subtitle}
      >
        <ListItem.Icon {...icon} />
        <ListItem.Content>
          <ListItem.Title>{title}</ListItem.Title>
          {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
        </ListItem.Content>
      </ListItem>
      {children}
    </>
  );
}
