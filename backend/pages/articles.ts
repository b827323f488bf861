/*
 * Holds the wording of the reading pages as plain data: news, privacy, cookies and help, each in
 * English, Dutch and French. A reader picks an article by its key, then a language, and gets a
 * title with an ordered list of sections. Nothing is computed or loaded here, so a change of
 * wording is a change of this constant. The strings hold bare text without markup, and a section
 * has exactly one of them; a further paragraph under the same heading would be another section
 * without a heading.
 */
import type { Language } from '../world/language.ts';

/** A page to read: paragraphs under headings. */
export type Article = { title: string; sections: { heading?: string; text: string }[] };

/**
 * The inner record demands every `Language`, so a new article compiles only with all its
 * translations, and a new language only once each article has it. The outer key is any string: a
 * misspelt one passes the compiler and finds nothing at run time. Nothing ties the translations to
 * each other either, so keep their sections in step by hand: the second one of `help` is about a
 * new phone in all three. `heading` may be absent, as in `cookies`, and whoever shows a section
 * has to allow for that. The objects are shared by all readers, so treat them as fixed.
 */
export const ARTICLES: Readonly<Record<string, Readonly<Record<Language, Article>>>> = {
  news: {
    en: {
      title: 'News from Yelto',
      sections: [
        {
          heading: 'Your lists, now together',
          text: 'Share a shopping list with the people you live with. Whoever is in the shop ticks off, everybody sees it.',
        },
        {
          heading: 'Less paper at the till',
          text: 'Your receipts are kept in the app, so that you can find them when something has to go back.',
        },
      ],
    },
    nl: {
      title: 'Nieuws van Yelto',
      sections: [
        {
          heading: 'Je lijstjes, nu samen',
          text: 'Deel een boodschappenlijst met je huisgenoten. Wie in de winkel staat vinkt af, iedereen ziet het.',
        },
        {
          heading: 'Minder papier aan de kassa',
          text: 'Je kasticketten blijven in de app, zodat je ze terugvindt als er iets terug moet.',
        },
      ],
    },
    fr: {
      title: 'Les nouvelles de Yelto',
      sections: [
        {
          heading: 'Vos listes, désormais ensemble',
          text: 'Partagez une liste de courses avec ceux qui vivent avec vous. Qui est au magasin coche, tout le monde le voit.',
        },
        {
          heading: 'Moins de papier à la caisse',
          text: 'Vos tickets restent dans l’app : vous les retrouvez quand quelque chose doit être rapporté.',
        },
      ],
    },
  },
  privacy: {
    en: {
      title: 'Privacy statement',
      sections: [
        {
          heading: 'What we keep',
          text: 'Your name, your contact details and what you buy with your card. This example stands in for the real statement on a developer’s machine.',
        },
        {
          heading: 'Your rights',
          text: 'You can see, correct and delete your data in the app, under Profile.',
        },
      ],
    },
    nl: {
      title: 'Privacyverklaring',
      sections: [
        {
          heading: 'Wat we bewaren',
          text: 'Je naam, je contactgegevens en wat je met je kaart koopt. Dit voorbeeld vervangt de echte verklaring op de machine van een ontwikkelaar.',
        },
        {
          heading: 'Je rechten',
          text: 'Je kan je gegevens bekijken, verbeteren en wissen in de app, onder Profiel.',
        },
      ],
    },
    fr: {
      title: 'Déclaration de confidentialité',
      sections: [
        {
          heading: 'Ce que nous gardons',
          text: 'Votre nom, vos coordonnées et ce que vous achetez avec votre carte. Cet exemple remplace la vraie déclaration sur la machine d’un développeur.',
        },
        {
          heading: 'Vos droits',
          text: 'Vous pouvez voir, corriger et effacer vos données dans l’app, sous Profil.',
        },
      ],
    },
  },
  cookies: {
    en: {
      title: 'Cookie policy',
      sections: [
        {
          text: 'Necessary cookies keep the app working. The others measure how it is used, and only with your consent. You can change your mind at any time under Profile.',
        },
      ],
    },
    nl: {
      title: 'Cookiebeleid',
      sections: [
        {
          text: 'Noodzakelijke cookies houden de app aan de praat. De andere meten hoe ze gebruikt wordt, en alleen met jouw toestemming. Je kan je keuze altijd wijzigen onder Profiel.',
        },
      ],
    },
    fr: {
      title: 'Politique de cookies',
      sections: [
        {
          text: 'Les cookies nécessaires font fonctionner l’app. Les autres mesurent son usage, et seulement avec votre accord. Vous pouvez changer d’avis à tout moment sous Profil.',
        },
      ],
    },
  },
  help: {
    en: {
      title: 'Questions and answers',
      sections: [
        {
          heading: 'My discount is missing',
          text: 'Show your Yelto code before you pay. Forgotten? Keep your receipt and ask at the desk of your store.',
        },
        {
          heading: 'I have a new phone',
          text: 'Sign in on the new phone with the same e-mail address: your card and your lists are there.',
        },
      ],
    },
    nl: {
      title: 'Vragen en antwoorden',
      sections: [
        {
          heading: 'Mijn korting ontbreekt',
          text: 'Toon je Yelto-code voor je betaalt. Vergeten? Hou je kasticket bij en vraag het aan de balie van je winkel.',
        },
        {
          heading: 'Ik heb een nieuwe gsm',
          text: 'Meld je op de nieuwe gsm aan met hetzelfde e-mailadres: je kaart en je lijstjes staan er.',
        },
      ],
    },
    fr: {
      title: 'Questions et réponses',
      sections: [
        {
          heading: 'Il manque ma réduction',
          text: 'Montrez votre code Yelto avant de payer. Oublié ? Gardez votre ticket et demandez à l’accueil de votre magasin.',
        },
        {
          heading: 'J’ai un nouveau GSM',
          text: 'Connectez-vous sur le nouveau GSM avec la même adresse e-mail : votre carte et vos listes y sont.',
        },
      ],
    },
  },
};
