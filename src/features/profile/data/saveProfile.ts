import type { QueryKey } from '@tanstack/react-query';
import type { GetProfileQuery } from '@/api/schema';
import { defineSave } from '@/app/cache/defineSave';
import type { OperationDocument } from '@/app/cache/useRequest';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { getProfileDocument } from '../operations';
import { PROFILE_KEYS } from './queryKeys';

export type Profile = NonNullable<GetProfileQuery['profile']>;

type Stamp = 'technicalContext' | 'updatedAt';

type Definition<Input, Answer, Variables> = {
  name: string;
  document: OperationDocument<Answer, Variables>;
  /** Sends what the customer has changed. What goes with it is taken from the profile as the server has it now. */
  getVariables(
    input: Input,
    readProfile: () => Promise<Profile>,
  ): Omit<Variables, Stamp> | Promise<Omit<Variables, Stamp>>;
  /** Whether the profile has what the customer has changed. */
  isIn(profile: Profile, input: Input): boolean;
  /** What has this data besides the profile. */
  outdates?: readonly QueryKey[];
};

/** A form with data about the customer. One follows the other, so that each knows what the one before has saved. */
export function defineProfileSave<
  Input,
  Answer extends { updateProfile: Partial<Profile> | null },
  Variables extends { updatedAt: string },
>({ name, document, getVariables, isIn, outdates = [] }: Definition<Input, Answer, Variables>) {
  return defineSave<Input, Partial<Profile>>({
    name: `profile.${name}`,
    about: 'profile',
    async send(input, { request, madeAt }) {
      const readProfile = async () => {
        const { profile } = await request(getProfileDocument, {});
        if (!profile) throw new Error('There is no profile to change');
        return profile;
      };
      const updatedAt = toStamp(madeAt);
      const technicalContext = { appSignature: getTechnicalContext() };
      const variables = {
        ...(await getVariables(input, readProfile)),
        updatedAt,
        technicalContext,
      };
      const { updateProfile } = await request(document, variables as unknown as Variables);
      return { ...updateProfile, updatedAt };
    },
    async find(input, { request, madeAt }) {
      const { profile } = await request(getProfileDocument, {});
      // It tells which save was its last one. Another phone's can have followed.
      const isFound = profile && (profile.updatedAt === toStamp(madeAt) || isIn(profile, input));
      return isFound ? profile : undefined;
    },
    outdates: () => [PROFILE_KEYS.profile, ...outdates],
  }).showIn(PROFILE_KEYS.profile, (data, _input, saved) =>
    data.profile && saved ? { profile: { ...data.profile, ...saved } } : data,
  );
}

const toStamp = (moment: number) => new Date(moment).toISOString();
