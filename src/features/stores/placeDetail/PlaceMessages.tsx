/*
 * Turns the messages of a store into warning rows, keeping just those about a temporary closure.
 */
import { MessageType } from '@/api/schema/enums';
import { useThemedStyles } from '@/theme/themedStyles';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import type { StoreMessage } from '../domain/storeMessage';

/** Why and until when a place is closed. */
export function PlaceMessages({ messages }: { messages: readonly StoreMessage[] }) {
  const { errorForeground } = useThemedStyles().theme.colors;
  // A message without a type fails the comparison and drops out. When no message is left the
  // result is an empty array, which draws nothing.
  return messages
    .filter(({ messageType }) => messageType?.id === MessageType.TemporaryClosure)
    .map(({ messageText }) => (
      <MessageListItem
        key={messageText}
        title={messageText ?? ''}
        iconSource="FunctionalWarningCircle"
        iconColor={errorForeground}
        bottomDivider
      />
    ));
}
