import { useCopyToClipboard } from '@/app/links/useCopyToClipboard';
import { haptics } from '@/platform/haptics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';

/** Customer service may ask for it: a press copies it. */
export function CopiedId({ label, id }: { label: string; id: string }) {
  const { styles } = useThemedStyles(themedStyles);
  const { copyToClipboard } = useCopyToClipboard();
  const text = `${label}: ${id}`;
  const copy = () => {
    haptics.selection();
    void copyToClipboard(id);
  };
  return (
    <PressableArea fingerSized accessibilityRole="button" accessibilityLabel={text} onPress={copy}>
      <Text.Subtext style={styles.text}>{text}</Text.Subtext>
    </PressableArea>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  text: { color: colors.colorNeutral600 },
}));
