/*
 * Draws a section's title in the colour that the theme keeps for home screen titles.
 */
import { useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

export function HomeScreenTitle({ title }: { title: string }) {
  const { colors } = useThemedStyles().theme;
  return <Text.Header5 style={{ color: colors.homeScreenTitleTextColor }}>{title}</Text.Header5>;
}
