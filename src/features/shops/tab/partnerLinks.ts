import { NewsletterCommerceId, StoreTypeV3 as StoreType } from '@/api/schema/enums';

/** Web shops of the group that open in a browser. */
export const PARTNER_LINKS = [
  { partner: StoreType.Terravi, link: 'terraviPartnerUrl', name: 'Terravi' },
  {
    partner: NewsletterCommerceId.Harvelacademy,
    link: 'kbaPartnerUrl',
    name: 'HarvelGroupAcademy',
  },
  { partner: StoreType.Zovin, link: 'zovinPartnerUrl', name: 'Zovin' },
  { partner: StoreType.PektoDeals, link: 'pektoDealsPartner', name: 'PektoDeals' },
  { partner: StoreType.Cradlo, link: 'cradloPartnerUrl', name: 'Cradlo' },
  { partner: StoreType.Wondrix, link: 'wondrixPartnerUrl', name: 'Wondrix' },
  { partner: StoreType.Vinoteq, link: 'vinoteqPartnerUrl', name: 'Vinoteq' },
  { partner: StoreType.Nordo, link: 'nordoPartnerUrl', name: 'Nordo' },
  { partner: StoreType.Rilo, link: 'riloPartnerUrl', name: 'Rilo' },
] as const;
