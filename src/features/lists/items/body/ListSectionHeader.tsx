import { memo } from 'react';
import { useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader, type SectionHeaderProps } from '@/ui/lists/SectionHeader';
import { useResetListBottomSheet } from '../../sheets/useShoppingListBottomSheets';

type Props = Pick<SectionHeaderProps, 'title' | 'subtitle' | 'icon'>;

/** Sections are made anew with every tick; their titles are drawn again only when they change. */
export const ListSectionHeader = memo(function ListSectionHeader({
  listId,
  ...props
}: Props & { listId: string }) {
  return props.subtitle ? <ResettingHeader {...props} listId={listId} /> : <Header {...props} />;
});

/** Its second line brings back what is ticked off. */
function ResettingHeader({ listId, ...props }: Props & { listId: string }) {
  return <Header {...props} onSubtitlePress={useResetListBottomSheet({ listId })} />;
}

function Header(props: Props & Pick<SectionHeaderProps, 'onSubtitlePress'>) {
  const { colors } = useThemedStyles().theme;
  return <SectionHeader {...props} iconColor={colors.colorNeutral600} />;
}
