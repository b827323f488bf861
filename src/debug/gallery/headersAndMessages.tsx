/*
 * Shows the headings and messages that stand between the rows of a list, and the row that folds
 * open. The examples vary which optional props are given, so that a layout with a subtitle, icon
 * or button can be compared with one without. Presses go to noop, and any folding is left to
 * CollapsibleListItem, as no state is kept here.
 */
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionHeader } from '@/ui/lists/ActionHeader';
import { CollapsibleListItem } from '@/ui/lists/CollapsibleListItem';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';

export function SectionHeaders() {
  // The icon's colour is written out and not taken from the theme, so it stays the same in each
  // theme and scheme.
  return (
    <>
      <SectionHeader title="Vegetables" subtitle="3 products" />
      <SectionHeader title="Fruit" icon="FunctionalCalendar" iconColor="rgba(0, 154, 142, 1)" />
      <SectionHeader title="Baker" subtitle="Show all" onSubtitlePress={noop} />
    </>
  );
}

export const ActionHeaders = () => (
  <ActionHeader title="Your stores" actionText="Show all" onPressAction={noop} />
);

export function MessageListItems() {
  const { styles, theme } = useThemedStyles(themedStyles);
  // The first message leaves its colours to the component, while the second takes icon, background
  // and text colours from the theme in use. The empty view keeps space below the last message.
  return (
    <>
      <MessageListItem
        title="This payment didn't work"
        subtitle="Your card has expired. Add another one to go on."
        iconSource="FunctionalWarningCircle"
        buttonTitle="Add a card"
        onPressButton={noop}
      />
      <MessageListItem
        title="Do you have a question?"
        iconSource="FunctionalQuestionCircle"
        iconColor={theme.colors.colorPrimary500}
        backgroundColor={theme.colors.colorPrimary050}
        subtitleCombinedLinkText={{
          translationKey: 'Profile.CustomerServices.ContactUs.BodyCopy',
          color: theme.colors.colorNeutral800,
          onPres: noop,
        }}
        bottomDivider={false}
      />
      <View style={styles.gap} />
    </>
  );
}

export function CollapsibleListItems() {
  const { styles } = useThemedStyles(themedStyles);
  // One element is used in both rows below. That works because an element is only a description:
  // React mounts a separate copy in each place.
  const content = (
    <CollapsibleListItem.CollapsibleContent>
      <Text.Body style={styles.content}>
        Gluten, milk and nuts. It may hold traces of soy.
      </Text.Body>
    </CollapsibleListItem.CollapsibleContent>
  );
  // The first row says nothing about `collapsed` and the second passes false, which lets both
  // starting positions be seen at once.
  return (
    <>
      <CollapsibleListItem
        bottomDivider
        title="Allergens"
        subtitle="3 matches"
        leftIcon={{ source: 'FunctionalCheck', color: 'rgba(0, 154, 142, 1)' }}
      >
        {content}
      </CollapsibleListItem>
      <CollapsibleListItem bottomDivider title="Starts open" collapsed={false}>
        {content}
      </CollapsibleListItem>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  gap: { height: spacing.m },
  content: { padding: spacing.m },
}));
