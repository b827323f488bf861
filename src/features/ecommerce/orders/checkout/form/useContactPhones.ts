import { toAnswer } from '@/app/cache/answer';
import type { Phone } from '@/app/phones/phoneNumber';
import { useProfilePhoneNumbers } from '@/features/profile';
import { useKeptState } from '@/navigation/useKeptState';
import { findSelectedPhone, isAlternativePhone, listPhones } from './contactPhones';

/** What the screen for another number brings back. */
export type EnteredPhone = { phoneNumber?: string; phoneCountryCode?: string };

/** The numbers for one order. `alternative`: in place of one that is entered here, such as that of a placed order. */
export function useContactPhones(
  { phoneNumber: number, phoneCountryCode: countryCode }: EnteredPhone = {},
  placed?: Phone,
) {
  const profile = useProfilePhoneNumbers();
  const ofProfile = profile.phone;
  const [choice, setChoice] = useKeptState<{ number?: string | null; afterEntering?: string }>(
    'phone',
    {},
  );
  const entered = number && countryCode ? { number, countryCode } : undefined;
  const alternative = entered ?? placed;
  // A number that was entered since counts more than an earlier choice.
  const chosen = choice.afterEntering === number ? choice.number : undefined;
  const phones = listPhones({ ofProfile, alternative });
  const selectedPhone = findSelectedPhone({ ofProfile, alternative, chosen });
  const canAdd = ofProfile !== undefined && phones.length === (ofProfile?.length ?? 0);
  /** Beside those of the profile. */
  const other = canAdd ? undefined : alternative;
  return {
    phones,
    /** Of the profile. Until they are known, nobody can say that there is none. */
    known: toAnswer(profile),
    selectedPhone,
    /** For the screen that changes it. */
    entered: {
      phoneNumber: other?.number ?? undefined,
      phoneCountryCode: other?.countryCode ?? undefined,
    },
    isAlternative: isAlternativePhone(selectedPhone, ofProfile),
    canAdd,
    selectPhone: (phone: Phone) => setChoice({ number: phone.number, afterEntering: number }),
  };
}
