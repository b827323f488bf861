import type { graphql as findDocument } from './generated/gql';

/** The contract with the back end: enumerations, and the types of what is asked and answered. */
export * from './enums';
export type * from './generated/graphql';

/**
 * Gives the document of an operation whose text is written in a feature. There is no such function: Babel puts the
 * document in the place of the call, so that the app doesn't carry every text twice.
 */
export declare const graphql: typeof findDocument;
