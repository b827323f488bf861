/*
 * Describes the categories of cookies as constant data, with each name and description in Dutch,
 * French and English. A policy may list the separate services that fall under it, and only the
 * performance one does. What somebody chose isn't kept here: the same objects serve every reader.
 */
import { text, type Text } from './language.ts';

type Service = { id: string; name: Text; description: Text };
type Policy = {
  /**
   * Tells the policies apart and is the same in every language, unlike `name`. No two policies may
   * share one.
   */
  category: string;
  /**
   * False only for the necessary cookies, whose description says that they are always on. Whoever
   * changes the flag must change that text in all three languages.
   */
  optional: boolean;
  name: Text;
  description: Text;
  /**
   * Empty rather than absent when there is nothing to list, so a reader can loop over it without a
   * check.
   */
  services: Service[];
};

/**
 * Name and description have the same type, so the compiler doesn't notice when the two are swapped
 * in a call.
 */
const service = (id: string, name: Text, description: Text): Service => ({ id, name, description });

/**
 * The languages in each `text` call go by position: Dutch, French, English. All are plain strings,
 * so a wrong order shows up only on the screen. `readonly` covers the array alone; a policy or its
 * list of services could still be altered, and that would be seen by everyone who imports it.
 */
export const POLICIES: readonly Policy[] = [
  {
    category: 'Necessary',
    optional: false,
    name: text('Noodzakelijke cookies', 'Cookies nécessaires', 'Necessary cookies'),
    description: text(
      'Deze cookies zijn nodig om de app te laten werken, bijvoorbeeld om je aangemeld te houden. Ze staan altijd aan.',
      'Ces cookies sont indispensables au fonctionnement de l’app, par exemple pour vous garder connecté. Ils sont toujours actifs.',
      'These cookies make the app work, for example by keeping you signed in. They are always on.',
    ),
    services: [],
  },
  {
    category: 'Functional',
    optional: true,
    name: text('Functionele cookies', 'Cookies fonctionnels', 'Functional cookies'),
    description: text(
      'Deze cookies onthouden je keuzes, zoals je taal en je favoriete winkel.',
      'Ces cookies retiennent vos choix, comme votre langue et votre magasin préféré.',
      'These cookies remember your choices, such as your language and your favourite store.',
    ),
    services: [],
  },
  {
    category: 'Performance',
    optional: true,
    name: text('Prestatiecookies', 'Cookies de performance', 'Performance cookies'),
    description: text(
      'Met deze cookies zien we hoe de app gebruikt wordt en waar het misgaat, zodat we ze kunnen verbeteren.',
      'Ces cookies nous montrent comment l’app est utilisée et où elle échoue, afin de l’améliorer.',
      'These cookies show us how the app is used and where it fails, so that we can improve it.',
    ),
    services: [
      service(
        'crash-reports',
        text('Foutrapporten', 'Rapports d’erreur', 'Crash reports'),
        text(
          'Melden ons wanneer de app vastloopt',
          'Nous signalent quand l’app se bloque',
          'Tell us when the app crashes',
        ),
      ),
      service(
        'feedback',
        text('Feedback in de app', 'Avis dans l’app', 'In-app feedback'),
        text(
          'Vraagt af en toe naar je mening',
          'Demande parfois votre avis',
          'Asks for your opinion now and then',
        ),
      ),
      service(
        'attribution',
        text('Herkomst', 'Provenance', 'Attribution'),
        text(
          'Meet via welke weg je de app vond',
          'Mesure comment vous avez trouvé l’app',
          'Measures how you found the app',
        ),
      ),
    ],
  },
  {
    category: 'Targeting',
    optional: true,
    name: text('Cookies voor gerichte inhoud', 'Cookies de ciblage', 'Targeting cookies'),
    description: text(
      'Met deze cookies tonen we acties en tips die bij je passen. We delen niets met apps van andere bedrijven.',
      'Ces cookies nous permettent de vous montrer des actions et des conseils qui vous conviennent. Nous ne partageons rien avec les apps d’autres entreprises.',
      'These cookies let us show offers and tips that suit you. We share nothing with the apps of other companies.',
    ),
    services: [],
  },
];
