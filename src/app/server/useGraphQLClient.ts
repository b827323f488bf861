import { createContext, useContext } from 'react';

export type RequestOptions = {
  /** The text of the operation. */
  document: string;
  variables: object;
  requestHeaders: Record<string, string>;
};

export type GraphQLRequester = { request<Data>(options: RequestOptions): Promise<Data> };

export type GraphQLClientValue = {
  graphQLClient: GraphQLRequester;
  /** The headers of one request: a new transaction id each time. */
  withDefaultHeaders: () => Record<string, string>;
};

export const GraphQLClientContext = createContext<GraphQLClientValue | null>(null);

export function useGraphQLClient(): GraphQLClientValue {
  const value = useContext(GraphQLClientContext);
  if (!value) throw new Error('Wrap your components tree with a GraphQLClientProvider component');
  return value;
}
