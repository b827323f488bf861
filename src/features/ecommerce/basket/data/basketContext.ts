import type { GetBasketContextQuery } from '@/api/schema';

type Context = NonNullable<GetBasketContextQuery['pektoBasketContext']>;
/** The context of a customer who has chosen a shop. */
export type InitialisedContext = Extract<Context, { __typename: 'InitialisedPektoBasketContext' }>;

export type PektoHandoverPoint = NonNullable<InitialisedContext['handoverPoint']>;
export type PektoDeliveryAddress = NonNullable<InitialisedContext['deliveryAddress']>;

export const getInitialisedContext = (
  data: GetBasketContextQuery | undefined,
): InitialisedContext | undefined =>
  data?.pektoBasketContext?.__typename === 'InitialisedPektoBasketContext'
    ? data.pektoBasketContext
    : undefined;
