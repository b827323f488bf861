import type { Resolvers } from './context.ts';

/** The fields of Query and Mutation that the back end answers, by area. */
export const resolvers: Resolvers = {};
