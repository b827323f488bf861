/*
 * Keeps the open state of a row in the row itself and hands it to the content below. A press flips
 * `isCollapsed`; from that one value come the chevron's angle, the expanded state for screen
 * readers and the `collapsed` prop that is cloned into each child element. Children that aren't
 * elements, such as plain strings, are dropped, since they couldn't take the prop.
 */
import {
  Children,
  cloneElement,
  isValidElement,
  useEffect,
  useState,
  type ComponentProps,
  type ReactNode,
} from 'react';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Collapsible, type CollapsibleProps } from './Collapsible';
import { ListItem, type ListItemProps } from './ListItem';

export type CollapsibleListItemProps = Omit<ListItemProps, 'children'> & {
  /** How the row starts; later changes aren't followed. */
  collapsed?: boolean;
  title: string;
  subtitle?: string;
  leftIcon?: ComponentProps<typeof ListItem.Icon>;
  /** Usually one `CollapsibleListItem.CollapsibleContent`. */
  children?: ReactNode;
};

/**
 * `ReduceMotion.Never` keeps the turn running even where the system asks for less motion.
 */
const TURN = { duration: 200, easing: Easing.linear, reduceMotion: ReduceMotion.Never };

/** A row that opens and closes the content beneath it. */
export function CollapsibleListItem({
  collapsed = true,
  title,
  subtitle,
  leftIcon,
  children,
  ...props
}: CollapsibleListItemProps) {
  const [isCollapsed, setIsCollapsed] = useState(collapsed);
  // Starts at 0 whatever `collapsed` says, so a row that starts open turns its chevron from 0 to
  // 180 degrees once it is mounted.
  const angle = useSharedValue(0);
  useEffect(() => {
    angle.set(withTiming(isCollapsed ? 0 : 180, TURN));
  }, [angle, isCollapsed]);
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: `${angle.get()}deg` }] }));

  return (
    <>
      <ListItem
        {...props}
        accessibilityLabel={title}
        accessibilityHint={subtitle}
        accessibilityRole="spinbutton"
        accessibilityState={{ expanded: !isCollapsed }}
        onPress={() => setIsCollapsed(!isCollapsed)}
      >
        {leftIcon && <ListItem.Icon {...leftIcon} />}
        <ListItem.Content>
          <ListItem.Title>{title}</ListItem.Title>
          {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
        </ListItem.Content>
        <Animated.View style={turn}>
          <ListItem.Chevron source="FunctionalChevronDown" />
        </Animated.View>
      </ListItem>
      {Children.map(children, (child) =>
        isValidElement<CollapsibleProps>(child)
          ? cloneElement(child, { collapsed: isCollapsed })
          : null,
      )}
    </>
  );
}

CollapsibleListItem.CollapsibleContent = Collapsible;
