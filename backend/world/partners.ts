import { randomUUID } from 'node:crypto';
import { hasHistory } from './customers.ts';
import { text, type Text } from './language.ts';
import { saved } from './saved.ts';

/** The one web shop of somebody else that opens inside the app. */
export const PARTNER = {
  slug: 'medivo',
  name: 'Medivo',
  title: text(
    'Medivo, je online apotheek',
    'Medivo, votre pharmacie en ligne',
    'Medivo, your online pharmacy',
  ),
  subtitle: text(
    'Gezondheid en verzorging, thuis geleverd',
    'Santé et soins, livrés chez vous',
    'Health and care, delivered to your door',
  ),
  welcome: text(
    'Medivo is een partner van Yelto. Om er te winkelen delen we je naam, e-mailadres en leveradres.',
    'Medivo est un partenaire de Yelto. Pour y faire vos achats, nous partageons votre nom, votre e-mail et votre adresse.',
    'Medivo is a partner of Yelto. To shop there, we share your name, e-mail address and delivery address.',
  ),
  enter: text('Naar Medivo', 'Vers Medivo', 'Go to Medivo'),
  leave: text('Nu niet', 'Pas maintenant', 'Not now'),
  sharedData: text(
    'Naam en voornaam;E-mailadres;Leveradres',
    'Nom et prénom;Adresse e-mail;Adresse de livraison',
    'First and last name;E-mail address;Delivery address',
  ),
  color: '#2C5AA0',
};

/**
 * Where the partner's pages stand, seen from our own origin: at this machine's other name. So they are another site for
 * the app, as on the web.
 */
export const partnerOrigin = (origin: string) => origin.replace('//localhost:', '//127.0.0.1:');

export const partnerAddress = (origin: string) =>
  `${partnerOrigin(origin)}/pages/partners/${PARTNER.slug}`;

/** Who gets data once the customer agrees: our web shop's partner, and some without a shop in the app. */
export const DATA_PARTNERS = [
  PARTNER,
  {
    slug: 'bloemrijk',
    name: 'Bloemrijk',
    sharedData: text(
      'Naam en voornaam;Telefoonnummer;Leveradres',
      'Nom et prénom;Numéro de téléphone;Adresse de livraison',
      'First and last name;Phone number;Delivery address',
    ),
  },
  {
    slug: 'reisvogel',
    name: 'Reisvogel',
    sharedData: text(
      'Naam en voornaam;Geboortedatum',
      'Nom et prénom;Date de naissance',
      'First and last name;Date of birth',
    ),
  },
];

/** By partner: whether the customer agrees. Who was never asked by one isn't in it. */
export const partnerConsents = saved('partner-consents', (sub): Record<string, boolean> => {
  if (!hasHistory(sub)) return {};
  return { medivo: false, bloemrijk: true, reisvogel: true };
});

/** All that a partner gets when a customer comes: a number that tells nothing by itself, and not for long. */
const visits = new Map<string, string>();

export function beginVisit(sub: string): string {
  const visit = randomUUID();
  visits.set(visit, sub);
  return visit;
}

export const findVisitor = (visit: string | null): string | undefined => visits.get(visit ?? '');

type Article = { name: Text; price: string };
type Department = { path: string; name: Text; articles: readonly Article[] };

export const DEPARTMENTS: readonly Department[] = [
  {
    path: 'care',
    name: text('Verzorging', 'Soins', 'Care'),
    articles: [
      {
        name: text('Handcrème 75 ml', 'Crème pour les mains 75 ml', 'Hand cream 75 ml'),
        price: '4,95',
      },
      {
        name: text('Zonnecrème SPF 50', 'Crème solaire SPF 50', 'Sun cream SPF 50'),
        price: '14,50',
      },
      { name: text('Milde zeep', 'Savon doux', 'Mild soap'), price: '3,20' },
    ],
  },
  {
    path: 'first-aid',
    name: text('Eerste hulp', 'Premiers soins', 'First aid'),
    articles: [
      {
        name: text('Pleisters, 40 stuks', 'Pansements, 40 pièces', 'Plasters, 40 pieces'),
        price: '3,95',
      },
      {
        name: text('Digitale thermometer', 'Thermomètre digital', 'Digital thermometer'),
        price: '8,90',
      },
      { name: text('Ontsmettingsmiddel', 'Désinfectant', 'Disinfectant'), price: '5,40' },
    ],
  },
];
