/*
 * Describes which configuration texts vary by language or by country, and spells out the link keys
 * with their suffixes for a table of defaults. The links feed both the exported options and that
 * table, so a link added once reaches both. A key takes its country suffix first and its language
 * suffix after it, which makes the number of its entries the product of the two.
 */
import { LanguageType } from '@/api/schema/enums';
import { FRANCE_SUFFIX } from './defaultFeatureFlags';

/** A text that differs by language, by country, by both or by neither. */
type StringKeyOptions = { localized: boolean; countrySpecific: boolean };

const LOCALIZED: StringKeyOptions = { localized: true, countrySpecific: false };
const BY_COUNTRY: StringKeyOptions = { localized: false, countrySpecific: true };
const LOCALIZED_BY_COUNTRY: StringKeyOptions = { localized: true, countrySpecific: true };
const PLAIN: StringKeyOptions = { localized: false, countrySpecific: false };

const LINK_KEYS = {
  terraviPartnerUrl: LOCALIZED,
  kbaPartnerUrl: LOCALIZED,
  pektoDealsPartner: LOCALIZED,
  zovinPartnerUrl: LOCALIZED,
  cookiePolicyUrl: LOCALIZED,
  qztPektoUrl: BY_COUNTRY,
  qztHarvelUrl: BY_COUNTRY,
  digitalSavingsUrl: PLAIN,
  cradloPartnerUrl: LOCALIZED,
  wondrixPartnerUrl: LOCALIZED,
  passAlongURL: PLAIN,
  vinoteqPartnerUrl: LOCALIZED,
  riloPartnerUrl: LOCALIZED,
  privacyPolicyUrl: LOCALIZED,
  seamlessPayChangeEmailBlockLink: LOCALIZED,
  nordoPartnerUrl: LOCALIZED,
  yeltoFaqUrl: LOCALIZED_BY_COUNTRY,
  yeltoNewsUrl: LOCALIZED,
};

/**
 * The entries added to the links here get no default in `DEFAULT_URLS`, which is built from the
 * links alone.
 */
export const STRING_KEYS_OPTIONS = {
  ...LINK_KEYS,
  minSupportedVersion: PLAIN,
  reqSupportedVersion: PLAIN,
  supportRequestMailAddress: BY_COUNTRY,
  versionInfo: PLAIN,
};

export type RemoteStringKey = keyof typeof STRING_KEYS_OPTIONS;

/** Links that only the French shop entries open have no Belgian form. */
const countrySuffixes = (key: string, { countrySpecific }: StringKeyOptions) => {
  // One suffix rather than none: over an empty list, `flatMap` would drop the key.
  if (!countrySpecific) return [''];
  // `qztPektoUrl` gets the French key alone; `yeltoFaqUrl` gets a plain and a French one, each
  // once per language.
  return key.startsWith('qzt') ? [FRANCE_SUFFIX] : ['', FRANCE_SUFFIX];
};

/** Until the configuration has arrived, there is no link anywhere. */
export const DEFAULT_URLS: Record<string, string> = Object.fromEntries(
  Object.entries(LINK_KEYS).flatMap(([key, options]) =>
    countrySuffixes(key, options).flatMap((country) =>
      (options.localized
        ? Object.values(LanguageType).map((language) => `_${language}`)
        : ['']
      ).map((language) => [key + country + language, '']),
    ),
  ),
);
