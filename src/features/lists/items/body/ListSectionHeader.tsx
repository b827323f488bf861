import { memo } from 'react';
import { useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader, type SectionHeaderProps } from '@/ui/lists/SectionHeader';

type Props = Pick<SectionHeaderProps, 'title' | 'subtitle' | 'icon' | 'onSubtitlePress'>;

/** Sections are made anew with every tick; their titles are drawn again only when they change. */
export const ListSectionHeader = memo(function ListSectionHeader({
  subtitle,
  onSubtitlePress,
  ...props
}: Props) {
  const { colors } = useThemedStyles().theme;
  return (
    <SectionHeader
      {...props}
      iconColor={colors.colorNeutral600}
      subtitle={subtitle}
      onSubtitlePress={subtitle ? onSubtitlePress : undefined}
    />
  );
});
