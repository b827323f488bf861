import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = { title: string; subtitle: string; onPress: () => void };

/** Beside receipts: in which form the customer gets them, and the way to change it. */
export function DigitalPreferencesActiveBanner({ title, subtitle, onPress }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem
      onPress={onPress}
      testID="digitalPreferencesBanner"
      accessibilityLabel={title}
      accessibilityHint={subtitle}
    >
      <ListItem.Icon
        source="ToolsDigitalReceipt"
        color={theme.colors.colorPrimary700}
        backgroundColor={theme.colors.colorPrimary050}
        padding={theme.spacing.sm}
      />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        <ListItem.Subtitle style={styles.subtitle}>{subtitle}</ListItem.Subtitle>
      </ListItem.Content>
      <ListItem.Chevron style={styles.chevron} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }, isDark) => ({
  subtitle: { color: getReadablePrimary(colors, isDark) },
  chevron: { alignSelf: 'center' },
}));
