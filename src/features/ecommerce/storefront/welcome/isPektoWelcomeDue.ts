import { useStore } from '@/app/store/useStore';
import { getDueWelcome } from './dueWelcome';

/** Whether the web shop greets the customer first. Ask at each entry: a week may be over meanwhile. */
export const isPektoWelcomeDue = () => getDueWelcome(useStore.getState(), new Date()).length > 0;
