/*
 * Holds the newsletters and leaflets on offer, the same for everybody, and beside them what each
 * customer chose. The two meet only in the id of a newsletter, which is the key in a customer's
 * record. Those keys are typed as plain strings, so the compiler doesn't notice when an id is
 * renamed in one place and not in the other. Whoever shows the choices has to start from the full
 * offer and look up each id, as a record may lack it.
 */
import { hasHistory } from './customers.ts';
import { text } from './language.ts';
import { daysAgo } from './localTime.ts';
import { saved } from './saved.ts';

/** Who sends what: a newsletter by e-mail, or a leaflet by post. */
export const NEWSLETTERS = [
  {
    sender: 'yelto',
    id: 'yelto-news',
    channel: 'EMAIL',
    name: text('Yelto-nieuwsbrief', 'Newsletter Yelto', 'Yelto newsletter'),
    about: text(
      'Voordelen en nieuws over de app, twee keer per maand.',
      'Avantages et nouveautés de l’app, deux fois par mois.',
      'Benefits and news about the app, twice a month.',
    ),
  },
  {
    sender: 'harvel',
    id: 'harvel-weekly',
    channel: 'EMAIL',
    name: text('Acties van de week', 'Actions de la semaine', 'Offers of the week'),
    about: text(
      'Elke woensdag de promoties van jouw winkel.',
      'Chaque mercredi, les promotions de votre magasin.',
      'The promotions of your store, every Wednesday.',
    ),
  },
  {
    sender: 'harvel',
    id: 'harvel-recipes',
    channel: 'EMAIL',
    name: text('Koken met Harvel', 'Cuisiner avec Harvel', 'Cooking with Harvel'),
    about: text(
      'Seizoensrecepten en een weekmenu.',
      'Recettes de saison et menu de la semaine.',
      'Seasonal recipes and a weekly menu.',
    ),
  },
  {
    sender: 'harvel',
    id: 'harvel-folder',
    channel: 'POST',
    name: text('Folder van Harvel', 'Dépliant Harvel', 'Harvel leaflet'),
    about: text(
      'Om de twee weken in je brievenbus.',
      'Toutes les deux semaines dans votre boîte aux lettres.',
      'Every two weeks in your letter box.',
    ),
  },
  {
    sender: 'pikwell',
    id: 'pikwell-news',
    channel: 'EMAIL',
    name: text('Pikwell-nieuwsbrief', 'Newsletter Pikwell', 'Pikwell newsletter'),
    about: text('Acties in de webshop.', 'Les actions du webshop.', 'Offers of the web shop.'),
  },
  {
    sender: 'terravi',
    id: 'terravi-news',
    channel: 'EMAIL',
    name: text('Bionieuws', 'Infos bio', 'Organic news'),
    about: text(
      'Telers, seizoenen en recepten.',
      'Producteurs, saisons et recettes.',
      'Growers, seasons and recipes.',
    ),
  },
  {
    sender: 'terravi',
    id: 'terravi-magazine',
    channel: 'POST',
    name: text('Magazine van Terravi', 'Magazine Terravi', 'Terravi magazine'),
    about: text('Vier keer per jaar.', 'Quatre fois par an.', 'Four times a year.'),
  },
  {
    sender: 'rilo',
    id: 'rilo-news',
    channel: 'EMAIL',
    name: text('Nieuws van Rilo', 'Infos Rilo', 'Rilo news'),
    about: text(
      'Tips voor snelle maaltijden.',
      'Idées de repas rapides.',
      'Ideas for quick meals.',
    ),
  },
  {
    sender: 'petrava24',
    id: 'petrava-news',
    channel: 'EMAIL',
    name: text(
      'Onderweg met Petrava 24',
      'En route avec Petrava 24',
      'On the road with Petrava 24',
    ),
    about: text(
      'Nieuwe stations en laadpunten.',
      'Nouvelles stations et bornes.',
      'New stations and charging points.',
    ),
  },
] as const;

/**
 * One choice of one customer. It doesn't hold the id of its newsletter, which is only known from
 * the key it is stored under.
 */
export type Subscription = {
  /**
   * False is a choice as well: it stands for a customer who doesn't want it, while a missing entry
   * says nothing.
   */
  isSubscribed: boolean;
  /**
   * An ISO time in UTC. The seeds have half past nine in Brussels, so 08:30Z in winter and 07:30Z
   * in summer.
   */
  updatedAt: string;
  /** Nobody asked for it: it came with something that was bought. */
  isByPurchase?: boolean;
};

/** By newsletter. What is missing was never chosen. */
export const subscriptions = saved('newsletters', (sub): Record<string, Subscription> => {
  // A customer without a history has chosen nothing yet. The others get one entry of each sort:
  // subscribed, not subscribed, and subscribed by a purchase. The other six of the nine
  // newsletters stay without an entry.
  if (!hasHistory(sub)) return {};
  return {
    'yelto-news': { isSubscribed: true, updatedAt: daysAgo(400) },
    'harvel-recipes': { isSubscribed: false, updatedAt: daysAgo(90) },
    'harvel-folder': { isSubscribed: true, updatedAt: daysAgo(210), isByPurchase: true },
  };
});
