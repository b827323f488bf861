/*
 * Passes the client down the tree. The context starts as null, so a use outside the provider fails
 * at once, with a message that names the remedy.
 */
import { createContext, useContext } from 'react';
import type { Headers } from './graphQLClient';
import type { GraphQLClientAuthWrapper } from './GraphQLClientAuthWrapper';

export type GraphQLClientValue = {
  /**
   * Narrowed to `request`, which keeps the client's setters out of the consumers' types.
   */
  graphQLClient: Pick<GraphQLClientAuthWrapper, 'request'>;
  /** The headers of one request: a new transaction id each time. */
  withDefaultHeaders: () => Headers;
};

export const GraphQLClientContext = createContext<GraphQLClientValue | null>(null);

export function useGraphQLClient(): GraphQLClientValue {
  const value = useContext(GraphQLClientContext);
  if (!value) throw new Error('Wrap your components tree with a GraphQLClientProvider component');
  return value;
}
