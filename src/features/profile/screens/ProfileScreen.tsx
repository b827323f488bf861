import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { NotBuiltScreen } from '@/navigation/NotBuiltScreen';
import { LogoutItem } from '../components/LogoutItem';
import { ProfileTools } from '../components/ProfileTools';

/** The sections of the profile are still to come; whoever signed in has to get out before that. */
export function ProfileScreen() {
  const isRegistered = useIsUserRegistered();
  return (
    <>
      <ProfileTools />
      {isRegistered && <LogoutItem />}
      <NotBuiltScreen />
    </>
  );
}
