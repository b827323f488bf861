import type { GetProfileQuery } from '@/api/schema';
import {
  isAddressNeeded,
  isMandatoryDataNeeded,
  isPreferredNumberNeeded,
} from '../domain/missingData';

/** Each takes one thing out of the answer. What the server doesn't know is undefined, what it didn't say is false. */
export const profileSelectors = {
  phone: ({ profile }: GetProfileQuery) => profile?.phone ?? undefined,
  firstName: ({ profile }: GetProfileQuery) => profile?.firstName ?? undefined,
  lastName: ({ profile }: GetProfileQuery) => profile?.lastName ?? undefined,
  address: ({ profile }: GetProfileQuery) => profile?.address ?? undefined,
  dateOfBirth: ({ profile }: GetProfileQuery) => profile?.dateOfBirth ?? undefined,
  genderCode: ({ profile }: GetProfileQuery) => profile?.genderCode ?? undefined,
  communicationLanguage: ({ profile }: GetProfileQuery) =>
    profile?.communicationLanguage ?? undefined,
  pendingNameChange: ({ profile }: GetProfileQuery) => profile?.pendingNameChange ?? undefined,
  isRobinsonPost: ({ profile }: GetProfileQuery) => Boolean(profile?.isRobinsonPost),
  isRobinsonMail: ({ profile }: GetProfileQuery) => Boolean(profile?.isRobinsonMail),
  /** Wants no advertising by post, by e-mail, or by either. */
  isRobinsonUser: ({ profile }: GetProfileQuery) =>
    Boolean(profile?.isRobinsonPost || profile?.isRobinsonMail),
  /** Purchases aren't linked to the account. */
  isPrivacyUser: ({ profile }: GetProfileQuery) => Boolean(profile?.isPrivacyUser),
  mandatoryPersonalDataPresent: ({ profile }: GetProfileQuery) =>
    !isMandatoryDataNeeded(profile?.missingMandatoryData),
  preferredPhoneNumberPresent: ({ profile }: GetProfileQuery) =>
    !isPreferredNumberNeeded(profile?.phone),
  shouldUpdateAddress: ({ profile }: GetProfileQuery) => isAddressNeeded(profile?.address),
};
