/*
 * Gathers facts from the profile, the session and the device under the names that page events use.
 */
import { differenceInYears } from 'date-fns/differenceInYears';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import { getAppInstanceID } from '../../provider/appInstanceId';
import { useIsUserRegistered } from '../../session/authAccessors';
import { useCustomerProfile } from '../../session/customerHooks';
import { useUserEcoId } from '../useUserEcoId';

/** What page events tell of the customer. */
export function useLoggedInParams() {
  const { address, dateOfBirth, genderCode } = useCustomerProfile() ?? {};
  // Hooks are called inside this object, so nothing may return before it.
  return {
    user_city: address?.locationName,
    user_zip: address?.postalCode,
    ...describeAge(dateOfBirth),
    user_gender: genderCode,
    user_country: address?.countryCode,
    user_logged: String(useIsUserRegistered()),
    user_id_eco: useUserEcoId(),
    user_id_app_instance: getAppInstanceID(),
  };
}

function describeAge(dateOfBirth: string | null | undefined) {
  // Without a date parseISO gets '' and gives an invalid date instead of throwing, so both fields
  // become null.
  const birth = parseISO(dateOfBirth ?? '');
  if (!isValid(birth)) return { user_yob: null, user_age: null };
  // Counts full years: born on 1980-05-12, a customer turns from 45 to 46 on 2026-05-12.
  return {
    user_yob: String(birth.getFullYear()),
    user_age: String(differenceInYears(new Date(), birth)),
  };
}
