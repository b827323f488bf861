import { persister } from './persistence';
import { UNSAFE_QUERY_CLIENT_REF } from './queryClient';

const reactQuery = { queryClient: UNSAFE_QUERY_CLIENT_REF, persister };

/** For the providers around the app. */
export const useReactQuery = () => reactQuery;
