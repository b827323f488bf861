import type { Phone } from '@/app/phones/phoneNumber';

type Phones = readonly (Phone | null)[] | null | undefined;

type Choice = {
  ofProfile: Phones;
  /** Entered for this order. */
  alternative?: Phone;
  /** The number that was chosen in the list. */
  chosen?: string | null;
};

const isPhone = (phone: Phone | null): phone is Phone => Boolean(phone?.number);

/** Those on which the customer can be reached: the profile's, and after them one for this order. */
export function listPhones({ ofProfile, alternative }: Choice): Phone[] {
  const known = (ofProfile ?? []).filter(isPhone);
  const isNew = alternative?.number && known.every(({ number }) => number !== alternative.number);
  return isNew ? [...known, alternative] : known;
}

/** What the customer chose last; else the number for this order, else the profile's first. */
export function findSelectedPhone(choice: Choice): Phone | undefined {
  const phones = listPhones(choice);
  return (
    phones.find(({ number }) => number === choice.chosen) ??
    phones.find(({ number }) => number === choice.alternative?.number) ??
    phones[0]
  );
}

/** Not one of the profile's. Who has none there has no alternative either. */
export const isAlternativePhone = (phone: Phone | undefined, ofProfile: Phones): boolean =>
  Boolean(ofProfile?.length) && !ofProfile?.some((known) => known?.number === phone?.number);
