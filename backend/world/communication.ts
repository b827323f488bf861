/*
 * Lists the kinds of messages a customer can choose, grouped by category, and keeps the choices as
 * flags by `type`. The older push settings have names of their own, which lead to the same `type`
 * values. A type that is renamed must therefore change in that map and in the starting choices
 * too.
 */
import { text } from './language.ts';
import { saved } from './saved.ts';

export const COMMUNICATION = [
  {
    type: 'ACTIONS_PROMOTIONS',
    category: 'DKM',
    label: text('Acties en promoties', 'Actions et promotions', 'Offers and promotions'),
  },
  {
    type: 'SHOP_INFO',
    category: 'DKM',
    label: text('Nieuws van je winkel', 'Infos de votre magasin', 'News from your store'),
  },
  {
    type: 'APP_INFO',
    category: 'YELTO',
    label: text('Nieuws over de app', 'Nouveautés de l’app', 'News about the app'),
  },
  {
    type: 'PROFILE_UPDATES',
    category: 'YELTO',
    label: text(
      'Je profiel en kasticketten',
      'Votre profil et vos tickets',
      'Your profile and receipts',
    ),
  },
  {
    type: 'VOUCHERS',
    category: 'YELTO',
    label: text('Cadeaukaarten', 'Cartes-cadeaux', 'Gift cards'),
  },
  {
    type: 'INFO_PARTNERS',
    category: 'YELTO',
    label: text('Nieuws van partners', 'Infos des partenaires', 'News from partners'),
  },
];

/**
 * Begins with one flag. The other types are absent rather than false, so reading them gives
 * undefined although the record type promises a boolean.
 */
export const communication = saved<Record<string, boolean>>('communication', () => ({
  APP_INFO: true,
}));

/** Older settings of push messages: the same choices by other names. */
export const PUSH_PREFERENCES: Readonly<Record<string, string>> = {
  PREF_ACCOUNT_PUSH: 'PROFILE_UPDATES',
  PREF_UPDT_PUSH: 'APP_INFO',
  PREF_VOUCHERS_PUSH: 'VOUCHERS',
};
