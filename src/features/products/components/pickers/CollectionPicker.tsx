import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import { useOwnTurn } from '@/ui/useOwnTurn';

type HeaderProps = { title: string; subtitle?: string };

function CollectionPickerHeader({ title, subtitle }: HeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <BottomSheetHeader title={title} subtitle={subtitle} containerStyle={styles.header} />;
}

type ItemProps = {
  title: string;
  icon: IconSource;
  text?: string;
  disabled?: boolean;
  topDivider?: boolean;
  bottomDivider?: boolean;
  onPress: () => void;
};

function CollectionPickerItem({ title, icon, text, ...row }: ItemProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <ListItem {...row} containerStyle={styles.item}>
      <Icon source={icon} color={theme.colors.colorNeutral900} style={styles.icon} />
      <ListItem.Content>
        <ListItem.Title style={styles.title}>{title}</ListItem.Title>
        {text && <ListItem.Subtitle>{text}</ListItem.Subtitle>}
      </ListItem.Content>
    </ListItem>
  );
}

type FooterProps = { title: string; onPress: () => void; testID: string };

function CollectionPickerFooter({ title, onPress, testID }: FooterProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.footer}>
      <Button.Tertiary
        title={title}
        iconSource="FunctionalPlus"
        buttonStyle={styles.footerButton}
        testID={makeTestID(testID)}
        onPress={onPress}
      />
    </View>
  );
}

/** More than fit into a sheet on a phone. */
const ROWS_AT_ONCE = 12;

function CollectionPickerRows({ children }: { children: ReactNode }) {
  const rows = Children.toArray(children);
  // A customer with many lists would wait for all of them before the sheet moves.
  const isComplete = useOwnTurn();
  return <View>{isComplete ? rows : rows.slice(0, ROWS_AT_ONCE)}</View>;
}

/** What a sheet shows in which the customer picks a list, a basket or a shop. */
export const CollectionPicker = Object.assign(CollectionPickerRows, {
  Header: CollectionPickerHeader,
  Item: CollectionPickerItem,
  Footer: CollectionPickerFooter,
});

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  header: { margin: spacing.m },
  item: { alignItems: 'center', paddingVertical: spacing.l },
  icon: { alignSelf: 'flex-start' },
  title: { marginVertical: 0, paddingVertical: 0 },
  footer: {
    paddingVertical: spacing.s,
    paddingHorizontal: spacing.m,
    backgroundColor: colors.colorNeutral000,
  },
  footerButton: { paddingHorizontal: 0 },
}));
