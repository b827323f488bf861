import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

/** What a session came to, line by line. */
export function OverviewList({ title, children }: { title: string; children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View>
      <View style={styles.heading}>
        <Text.Header5>{title}</Text.Header5>
      </View>
      {children}
    </View>
  );
}

type RowProps = {
  title: string;
  value: string;
  /** Below the title. */
  children?: ReactNode;
};

export const OverviewRow = ({ title, value, children }: RowProps) => (
  <ListItem bottomDivider accessible>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      {children}
    </ListItem.Content>
    <ListItem.Title>{value}</ListItem.Title>
  </ListItem>
);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  heading: {
    padding: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
    backgroundColor: colors.colorNeutral000,
  },
}));
