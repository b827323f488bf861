export { useInboxMessagesPersistedMutations } from './data/useInboxMessagesPersistedMutations';
export { customerPreferencesDocument } from './operations';
