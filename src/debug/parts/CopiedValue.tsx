import { useCopyToClipboard } from '@/app/links/useCopyToClipboard';
import { ellipsize } from '@/app/text/ellipsize';
import { ListItem } from '@/ui/lists/ListItem';

type CopiedValueProps = {
  title: string;
  value: string;
  /** In place of the value, which may be long. */
  shown?: string;
  isLast?: boolean;
};

/** What a developer needs elsewhere: a press copies the whole of it. */
export function CopiedValue({
  title,
  value,
  shown = ellipsize(value),
  isLast = false,
}: CopiedValueProps) {
  const { copyToClipboard } = useCopyToClipboard();
  return (
    <ListItem
      bottomDivider={!isLast}
      accessibilityRole="button"
      accessibilityLabel={`${title}: ${shown}`}
      accessibilityHint="Copies the value"
      onPress={() => void copyToClipboard(value)}
    >
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle>{shown}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}
