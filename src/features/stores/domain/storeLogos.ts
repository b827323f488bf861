/*
 * Finds the icon of a shop in one of three variants. The lookup goes from shop to variant and ends
 * at either one icon or a set with one icon per language; only such a set makes use of the
 * language. The table's own keys are the shops that callers may pass, because satisfies checks the
 * entries without widening their type.
 */
import {
  type LanguageType,
  NewsletterCommerceId,
  StoreTypeV3 as StoreType,
} from '@/api/schema/enums';
import type { IconSource } from '@/theme/icons/iconSource';

/**
 * A record has to name an icon for each language, so a new language won't compile until the
 * records below include it.
 */
type Logo = IconSource | Record<LanguageType, IconSource>;
type Logos = {
  /** On maps and in rows of shops. */
  badged: Logo;
  /** On the cards of partners. */
  badgedLarge: Logo;
  /** In headers, lists and filters. */
  freeform: Logo;
};

/**
 * Shared by Harvel, QztHarvel and QztPekto in the table below, so a change here shows for all
 * three.
 */
const HARVEL: Logos = {
  badged: 'LogoBadgedHarvel',
  badgedLarge: 'LogoBadgedHarvel',
  freeform: 'ShopHarvel',
};

/**
 * These come from another enum than the shops but are keys of the same table. The values of the
 * two enums must stay distinct, or a later entry would replace an earlier one.
 */
const { Harvelgroup, Harvelacademy, Wrenna, Yelto } = NewsletterCommerceId;

/** For every kind of shop, and for whoever else writes to customers. */
const STORE_LOGO_ICONS = {
  [StoreType.Terravi]: {
    badged: 'LogoBadgedTerravi',
    badgedLarge: 'LogoBadgedTerraviNew',
    freeform: 'ShopTerravi',
  },
  [StoreType.Pikwell]: {
    badged: 'LogoBadgedPekto',
    badgedLarge: 'LogoBadgedPekto',
    freeform: 'ShopPikwell',
  },
  [StoreType.Harvel]: HARVEL,
  [Harvelgroup]: {
    badged: 'LogoBadgedHarvelGroup',
    badgedLarge: 'LogoBadgedHarvelGroup',
    freeform: 'ShopHarvelGroupAcademy',
  },
  [StoreType.Petrava24]: {
    badged: 'LogoBadgedPetrava24',
    badgedLarge: 'LogoBadgedPetrava24',
    freeform: 'ShopPetrava24',
  },
  [StoreType.Cradlo]: {
    badged: 'LogoBadgedCradlo',
    badgedLarge: 'LogoBadgedCradloNew',
    freeform: 'ShopCradlo',
  },
  [StoreType.Wondrix]: {
    badged: 'LogoBadgedWondrix',
    badgedLarge: 'LogoBadgedWondrixNew',
    freeform: 'ShopWondrix',
  },
  [StoreType.Rilo]: {
    badged: 'LogoBadgedRilo',
    badgedLarge: 'LogoBadgedRiloNew',
    freeform: 'ShopRilo',
  },
  [StoreType.Nordo]: {
    badged: 'LogoBadgedNordo',
    badgedLarge: 'LogoBadgedNordoNew',
    freeform: 'ShopNordo',
  },
  [Wrenna]: {
    badged: 'LogoBadgedWrenna',
    badgedLarge: 'LogoBadgedWrenna',
    freeform: 'ShopWrenna',
  },
  [Yelto]: { badged: 'LogoBadgedYelto', badgedLarge: 'LogoBadgedYelto', freeform: 'ShopYelto' },
  [Harvelacademy]: {
    badged: 'LogoBadgedKba',
    badgedLarge: 'LogoBadgedKbaNew',
    freeform: 'ShopKba',
  },
  [StoreType.PektoDeals]: {
    badged: 'LogoBadgedPektoDeals',
    badgedLarge: 'LogoBadgedPektoDeals',
    freeform: 'LogoBadgedPektoDeals',
  },
  [StoreType.Vinoteq]: {
    badged: 'LogoBadgedVinoteqNl',
    badgedLarge: {
      nl: 'LogoBadgedVinoteqNl',
      fr: 'LogoBadgedVinoteqFr',
      en: 'LogoBadgedVinoteqNl',
    },
    freeform: 'LogoBadgedVinoteqNl',
  },
  [StoreType.Zovin]: {
    badged: 'LogoBadgedZovin',
    badgedLarge: { nl: 'ShopZovinNl', fr: 'ShopZovinFr', en: 'ShopZovinNl' },
    freeform: 'ShopZovin',
  },
  [StoreType.QztHarvel]: HARVEL,
  [StoreType.QztPekto]: HARVEL,
} satisfies Record<string, Logos>;

/** Some logos have words in them: without a language they are Dutch. A shop of tomorrow has a neutral one. */
export function getStoreLogoIcon(
  shop: keyof typeof STORE_LOGO_ICONS,
  variant: keyof Logos,
  language: LanguageType = 'nl',
): IconSource {
  // The wider type admits missing entries, which lets the next line fall back for a value that the
  // table lacks at run time.
  const logos: Record<string, Logos | undefined> = STORE_LOGO_ICONS;
  const logo = logos[shop]?.[variant] ?? 'FunctionalShops';
  // Vinoteq as badgedLarge in fr gives LogoBadgedVinoteqFr; as badged it is a plain string and
  // gives LogoBadgedVinoteqNl in any language.
  return typeof logo === 'string' ? logo : logo[language];
}
