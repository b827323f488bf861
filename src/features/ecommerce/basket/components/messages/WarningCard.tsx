import type { StyleProp, ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { MessageListItem } from '@/ui/lists/MessageListItem';

type WarningCardProps = {
  title: string;
  message: string;
  containerStyle?: StyleProp<ViewStyle>;
};

export function WarningCard({ title, message, containerStyle }: WarningCardProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <MessageListItem
      title={title}
      subtitle={message}
      iconSource="FunctionalWarningCircle"
      iconColor={theme.colors.colorWarning500}
      backgroundColor={theme.colors.colorWarning100}
      bottomDivider={false}
      containerStyle={[styles.card, containerStyle]}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors }) => ({
  card: { borderWidth: 1, borderColor: colors.colorWarning200, borderRadius: borderRadius.l },
}));
