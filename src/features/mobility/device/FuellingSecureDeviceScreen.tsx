/*
 * Joins the code entry to the enrolment: once a code is accepted, the callback given to
 * `showOutcome` replaces this screen in the stack, so going back does not lead to the code entry
 * again.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { RequestVerificationCode } from './RequestVerificationCode';
import { useSecureDevice } from './useSecureDevice';

/** Secures the device for fuelling, and shows that it is. */
export function FuellingSecureDeviceScreen() {
  const navigation = useNavigation();
  const showOutcome = useShowOutcome();
  const verification = useSecureDevice(() =>
    showOutcome(() => navigation.dispatch(StackActions.replace('FUELLING_SHOW_DEVICE_SECURITY'))),
  );
  return <RequestVerificationCode {...verification} />;
}
