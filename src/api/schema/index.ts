/**
 * The contract with the back end: enumerations, prepared documents with their types, and `graphql`,
 * which finds the document of an operation text written in a feature.
 */
export * from './enums';
export * from './generated/graphql';
export { graphql } from './generated/gql';
