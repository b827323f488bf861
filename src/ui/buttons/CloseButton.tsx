import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import { yeltoColors } from '@/theme/palettes';
import { Pressable } from './Pressable';
import type { PressableAreaProps } from './PressableArea';

export type CloseButtonProps = PressableAreaProps & {
  onClose: () => void;
  color?: string;
  iconSize?: number;
};

/** It stands on pictures and coloured areas too, so its grey follows neither brand nor scheme. Give it a label. */
export function CloseButton({
  onClose,
  color = yeltoColors.colorNeutral600,
  iconSize,
  ...props
}: CloseButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      testID={makeTestID('closeButton')}
      onPress={onClose}
      {...props}
    >
      <Icon source="FunctionalClose" color={color} size={iconSize} autoScale testID="closeIcon" />
    </Pressable>
  );
}
