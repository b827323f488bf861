/*
 * Picks one message from those of a place, or undefined when the list is missing or has no match.
 */
import type { MessageType } from '@/api/schema/enums';
import type { Place } from './place';

export type StoreMessage = NonNullable<Place['messages']>[number];

/** The first message of a kind. */
export const getStoreMessage = (type: MessageType, messages?: readonly StoreMessage[] | null) =>
  messages?.find(({ messageType }) => messageType?.id === type);
