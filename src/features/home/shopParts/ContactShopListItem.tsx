import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';

type Props = { title: string; subtitle?: string; onPress: () => void };

/** The way to a brand's customer service. */
export function ContactShopListItem({ title, subtitle, onPress }: Props) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem
      topDivider
      bottomDivider
      accessibilityLabel={title}
      accessibilityHint={subtitle}
      onPress={onPress}
    >
      <Icon
        source="FunctionalCustomerService"
        color={theme.colors.colorNeutral800}
        style={styles.icon}
      />
      <ListItem.Content>
        <ListItem.Title>{title}</ListItem.Title>
        {subtitle ? <ListItem.Subtitle>{subtitle}</ListItem.Subtitle> : null}
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  icon: { alignSelf: 'flex-start', paddingTop: spacing.s },
}));
