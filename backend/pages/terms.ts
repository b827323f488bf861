/*
 * Answers requests for the terms with a PDF made on the spot, so no files are kept. The requested
 * name alone decides the language and the code printed under the title, and an unfamiliar name
 * still gets a document.
 */
import type { Route } from '../http/router.ts';
import { makePdf } from './pdf.ts';

const TEXTS = {
  NL: {
    title: 'Algemene voorwaarden',
    paragraphs: [
      'Dit voorbeeld vervangt het echte document op de machine van een ontwikkelaar.',
      'Met je Yelto-kaart krijg je kortingen in alle winkels van de groep. De kaart is persoonlijk en gratis.',
      'Je kan je account op elk moment beëindigen in de app, onder Profiel.',
    ],
  },
  FR: {
    title: 'Conditions générales',
    paragraphs: [
      'Cet exemple remplace le vrai document sur la machine d’un développeur.',
      'Votre carte Yelto vous donne des réductions dans tous les magasins du groupe. Elle est personnelle et gratuite.',
      'Vous pouvez clôturer votre compte à tout moment dans l’app, sous Profil.',
    ],
  },
};

/** The documents that customers accept. */
export const termsRoutes: Route[] = [
  {
    method: 'GET',
    path: '/gdpr/tc/:file',
    handle: ({ parameters }) => {
      const file = parameters.file ?? '';
      // Only names that end in `_FR.pdf` give French; anything else gives Dutch.
      const { title, paragraphs } = TEXTS[file.endsWith('_FR.pdf') ? 'FR' : 'NL'];
      // "TERMS_FR.pdf" is printed as "TERMS"; a name without such an ending is printed whole.
      const code = file.replace(/_(NL|FR)\.pdf$/, '');
      return {
        headers: { 'content-type': 'application/pdf' },
        body: makePdf(title, [code, ...paragraphs]),
      };
    },
  },
];
