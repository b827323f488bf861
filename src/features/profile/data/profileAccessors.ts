/*
 * Builds a hook for each of several profile fields by joining the selector of that name with
 * useSelectProfile, so they read from the same query.
 */
import type { GetProfileQuery } from '@/api/schema';
import { createQuerySelectors } from '@/app/cache/createQuerySelectors';
import { profileSelectors } from './profileSelectors';
import { type ProfileOptions, useSelectProfile } from './useSelectProfile';

/**
 * Ties the field names to the selectors: a name without a selector doesn't compile.
 */
type Selectors = typeof profileSelectors;

/** A hook for one field: the query with the field under its name, which is undefined until the profile is there. */
const selectProfileData = <Field extends keyof Selectors>(field: Field) =>
  createQuerySelectors<GetProfileQuery, Pick<ProfileOptions, 'withUserFeedback'>, Field, Selectors>(
    { useSelectHook: useSelectProfile, selectors: profileSelectors, field },
  );

/**
 * This hook and the next three share their names with hooks in files of their own, which return an
 * object such as { firstName } instead of the query. The import path decides which one a caller
 * gets.
 */
export const useProfileFirstName = selectProfileData('firstName');
export const useProfilePhoneNumbers = selectProfileData('phone');
export const useProfileAddress = selectProfileData('address');
export const useProfileShouldUpdateAddress = selectProfileData('shouldUpdateAddress');
export const useProfileIsRobinsonMail = selectProfileData('isRobinsonMail');
export const useProfileIsRobinsonUser = selectProfileData('isRobinsonUser');
export const useProfileIsPrivacyUser = selectProfileData('isPrivacyUser');
