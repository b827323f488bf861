/*
 * Turns a country code into its translation key and its flag; a country without an entry in the
 * table has no flag.
 */
import { CountryCode } from '@/api/schema/enums';
import { IconSource } from '@/theme/icons/iconSource';

export const getCountryNameTranslationKey = <Country extends CountryCode>(country: Country) =>
  `Global.Country.${country}` as const;

const FLAGS: Partial<Record<CountryCode, IconSource>> = {
  [CountryCode.Be]: IconSource.CountryFlagBe,
  [CountryCode.Fr]: IconSource.CountryFlagFr,
};

export const getCountryFlagImage = (country: CountryCode): IconSource | undefined => FLAGS[country];
