import { Icon } from '@/theme/icons/Icon';
import { useThemedStyles } from '@/theme/themedStyles';

/** The product fits the customer's food preferences. */
export function PreferredMark() {
  const { colors } = useThemedStyles().theme;
  return <Icon source="FunctionalThumbsUp" color={colors.colorSuccess500} />;
}
