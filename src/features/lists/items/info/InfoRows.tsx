import { useThemedStyles } from '@/theme/themedStyles';
import type { IconSource } from '@/theme/icons/iconSource';
import { MessageListItem } from '@/ui/lists/MessageListItem';

export type InfoRow = { icon: IconSource; title: string; text: string };

/** What there is to know, point by point. */
export function InfoRows({ rows }: { rows: readonly InfoRow[] }) {
  const { colors } = useThemedStyles().theme;
  return rows.map(({ icon, title, text }) => (
    <MessageListItem
      key={title}
      title={title}
      subtitle={text}
      iconSource={icon}
      iconColor={colors.colorNeutral900}
      bottomDivider={false}
    />
  ));
}
