import type { Resolvers } from './context.ts';
import { cookieResolvers } from './cookies.ts';
import { homeResolvers } from './home.ts';
import { messageResolvers } from './messages.ts';
import { personalDataResolvers } from './personalData.ts';
import { preferenceResolvers } from './preferences.ts';
import { profileResolvers } from './profile.ts';
import { termsResolvers } from './terms.ts';

/** The fields of Query and Mutation that the back end answers, by area. */
export const resolvers: Resolvers = {
  ...cookieResolvers,
  ...homeResolvers,
  ...messageResolvers,
  ...personalDataResolvers,
  ...preferenceResolvers,
  ...profileResolvers,
  ...termsResolvers,
};
