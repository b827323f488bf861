import { useNavigation } from '@react-navigation/native';
import { isNo } from '@/app/cache/answer';
import { getFullName, getInitials } from '@/app/addresses/personName';
import { useIsUserProfileComplete } from '../data/useIsUserProfileComplete';
import { useSelectProfile } from '../data/useSelectProfile';
import { UnregisteredProfileHeader } from './UnregisteredProfileHeader';
import { UserProfileHeader } from './UserProfileHeader';

/** Who the customer is, or the way to an account. */
export function ProfileHeader() {
  const navigation = useNavigation();
  const isComplete = useIsUserProfileComplete();
  const {
    data: person,
    isFetching,
    refetch,
  } = useSelectProfile({
    withUserFeedback: true,
    select: ({ profile }) => ({ firstName: profile?.firstName, lastName: profile?.lastName }),
  });
  // Who has an account and misses data is led to its forms, and to a new sign-in from here.
  if (isNo(isComplete)) return <UnregisteredProfileHeader />;

  const hasError = !person && !isFetching;
  return (
    <UserProfileHeader
      username={getFullName(person)}
      initials={getInitials(person)}
      isLoading={!person && isFetching}
      hasError={hasError}
      onPress={() => (hasError ? void refetch() : navigation.navigate('PROFILE_MANAGE'))}
    />
  );
}
