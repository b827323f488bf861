import { memo, useImperativeHandle, useLayoutEffect, useMemo, useRef, type Ref } from 'react';
import { haptics } from '@/platform/haptics';
import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { Swipeable, type SwipeableHandle, type SwipeableProps } from './Swipeable';

export type SwipeListItemProps = SwipeableProps & {
  /** The row goes to the right: checked off. */
  onSwipeLeft?: () => void;
  /** The row goes to the left: deleted. */
  onSwipeRight?: () => void;
  /** What the row shows: another one brings the row back, since lists use their rows again. */
  item?: unknown;
  ref?: Ref<SwipeableHandle>;
};

/** One for all rows, so that none is drawn again for its sake. */
const OPTIONS = { onHitStep: haptics.impact };
const TRIGGER_THRESHOLD = 50;

const CheckIcon = () => <Icon source="FunctionalCheck" />;
const TrashIcon = () => <Icon source="FunctionalTrash" />;

/** The list row that is checked off by dragging it to the right and deleted by dragging it to the left. */
export const SwipeListItem = memo(function SwipeListItem({
  onSwipeLeft,
  onSwipeRight,
  item,
  ref,
  ...props
}: SwipeListItemProps) {
  const { colors } = useThemedStyles().theme;
  const leftAction = useMemo(
    () =>
      onSwipeLeft && {
        icon: CheckIcon,
        backgroundColor: colors.colorSuccess500,
        triggerThreshold: TRIGGER_THRESHOLD,
        onAction: onSwipeLeft,
      },
    [onSwipeLeft, colors],
  );
  const rightAction = useMemo(
    () =>
      onSwipeRight && {
        icon: TrashIcon,
        backgroundColor: colors.errorForeground,
        triggerThreshold: TRIGGER_THRESHOLD,
        onAction: onSwipeRight,
      },
    [onSwipeRight, colors],
  );

  const swipeable = useRef<SwipeableHandle>(null);
  useImperativeHandle(ref, () => ({
    leftAction: (callback) => swipeable.current?.leftAction(callback),
    reset: () => swipeable.current?.reset(),
  }));
  const shownItem = useRef(item);
  useLayoutEffect(() => {
    if (item === undefined || item === shownItem.current) return;
    shownItem.current = item;
    swipeable.current?.reset();
  }, [item]);
  return (
    <Swipeable
      ref={swipeable}
      leftAction={leftAction}
      rightAction={rightAction}
      options={OPTIONS}
      {...props}
    />
  );
});
