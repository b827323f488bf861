import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from './Pressable';
import type { PressableAreaProps } from './PressableArea';

export type FavoriteButtonProps = Pick<
  PressableAreaProps,
  'onPress' | 'style' | 'accessibilityLabel' | 'accessibilityHint' | 'testID'
> & { isFavorite: boolean };

/** Marks something as a favourite. The label says what a press does: it changes with `isFavorite`. */
export function FavoriteButton({ isFavorite, ...props }: FavoriteButtonProps) {
  const { colors } = useThemedStyles().theme;
  return (
    <Pressable {...props} accessibilityRole="button" accessibilityState={{ checked: isFavorite }}>
      <Icon
        source={isFavorite ? 'ToolsFavouriteActive' : 'ToolsFavouriteInactive'}
        color={colors.colorNeutral700}
      />
    </Pressable>
  );
}
