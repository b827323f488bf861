/*
 * Builds two kinds of page: the sheet of one product and the explanation of one score. Each
 * handler looks up its subject, answers 404 if there is none, and takes one language from the
 * request for the whole page. The sheet combines the product's own data with the names of
 * nutrients and allergens, while the scores consist of fixed texts. Those texts stand below the
 * routes, which works because the handlers read them only when a request comes in.
 */
import { HttpError, type Route } from '../http/router.ts';
import { languageOf, sendPage } from '../pages/document.ts';
import { html } from '../pages/html.ts';
import { ALLERGEN_NAMES } from './allergens.ts';
import { text, type Language, type Text } from '../world/language.ts';
import { NUTRIENTS } from '../world/nutrients.ts';
import { findProduct, fullName, type Product } from '../world/products.ts';

/** The page behind a product's "more information", and the explanations of its scores. */
export const sheetRoutes: Route[] = [
  {
    method: 'GET',
    path: '/product-sheets/:number',
    handle: (request) => {
      const product = findProduct(request.parameters.number!);
      if (!product) throw new HttpError(404, 'There is no such product.');
      return sheet(product, languageOf(request));
    },
  },
  {
    method: 'GET',
    path: '/scores/:score',
    handle: (request) => {
      const name = request.parameters.score!;
      // Only own keys count, so a name that every object inherits, such as "constructor", ends in
      // the 404 as well.
      const score = Object.hasOwn(SCORES, name) ? SCORES[name]! : null;
      if (!score) throw new HttpError(404, 'There is no such page.');
      const language = languageOf(request);
      return sendPage({
        title: score.title[language],
        language,
        styles: ['webview.css'],
        isFrameable: true,
        body: html`<main>
          <h1>${score.title[language]}</h1>
          ${score.paragraphs.map((paragraph) => html`<section><p>${paragraph[language]}</p></section>`)}
        </main>`,
      });
    },
  },
];

/**
 * Checking with "satisfies" keeps the exact keys: a misspelled word does not compile, which it
 * would if this were typed as a plain record.
 */
const WORDS = {
  nutrition: text(
    'Voedingswaarde per 100 g of 100 ml',
    'Valeurs nutritives pour 100 g ou 100 ml',
    'Nutrition per 100 g or 100 ml',
  ),
  allergens: text('Allergenen', 'Allergènes', 'Allergens'),
  none: text(
    'Geen van de verplicht te vermelden allergenen.',
    'Aucun des allergènes à déclarer.',
    'None of the allergens that have to be declared.',
  ),
} satisfies Record<string, Text>;

/**
 * A product without nutrition gets neither the table nor the section on allergens. The sentence
 * that there are none therefore appears only if nutrition is known and the list of allergens is
 * empty.
 */
function sheet(product: Product, language: Language) {
  // Values are matched by position: the third number belongs to the third entry of NUTRIENTS. A
  // nutrient that is added or moved there must be added or moved in the products too.
  const { nutrition } = product;
  // French shares the Belgian Dutch format: 1.5 is written "1,5" in both and "1.5" in English.
  const number = new Intl.NumberFormat(language === 'en' ? 'en-GB' : 'nl-BE');
  // Keeps the order of the product. An allergen without a name in the table would throw here,
  // before any page is made.
  const allergens = product.allergens.map((allergen) => ALLERGEN_NAMES[allergen]![language]);
  return sendPage({
    title: fullName(product, language),
    language,
    styles: ['webview.css', 'sheet.css'],
    isFrameable: true,
    body: html`<main>
      <h1>${fullName(product, language)}</h1>
      <img
        src="/pictures/products/${product.technicalNumber}.svg"
        alt=""
        width="200"
        height="200"
      />
      <section><p>${product.department.about[language]}</p></section>
      ${
        nutrition &&
        html`<section>
            <h2>${WORDS.nutrition[language]}</h2>
            <table>
              ${Object.values(NUTRIENTS).map(
                ({ name, unit }, index) =>
                  html`<tr>
                    <th scope="row">${name[language]} (${unit})</th>
                    <td>${number.format(nutrition[index]!)}</td>
                  </tr>`,
              )}
            </table>
          </section>
          <section>
            <h2>${WORDS.allergens[language]}</h2>
            <p>${allergens.length > 0 ? allergens.join(', ') : WORDS.none[language]}</p>
          </section>`
      }
    </main>`,
  });
}

/**
 * The key is the last part of the address, so "nutri" is served at /scores/nutri. A new entry
 * becomes a page without a change to the routes, and each paragraph gets a section of its own.
 */
const SCORES: Record<string, { title: Text; paragraphs: Text[] }> = {
  nutri: {
    title: text('De Nutri-score', 'Le Nutri-score', 'The Nutri-score'),
    paragraphs: [
      text(
        'De Nutri-score vergelijkt producten van dezelfde soort op hun voedingswaarde, van A (groen) tot E (rood).',
        'Le Nutri-score compare la qualité nutritionnelle de produits similaires, de A (vert) à E (rouge).',
        'The Nutri-score compares the nutritional value of similar products, from A (green) to E (red).',
      ),
      text(
        'Vezels, eiwitten, fruit en groenten verbeteren de score; suikers, zout en verzadigde vetten verlagen ze.',
        'Les fibres, les protéines, les fruits et les légumes l’améliorent ; les sucres, le sel et les graisses saturées la diminuent.',
        'Fibre, protein, fruit and vegetables improve it; sugars, salt and saturated fat lower it.',
      ),
    ],
  },
  eco: {
    title: text('De Eco-score', 'L’Éco-score', 'The Eco-score'),
    paragraphs: [
      text(
        'De Eco-score toont de impact van een product op het milieu, van A (laag) tot E (hoog).',
        'L’Éco-score montre l’impact d’un produit sur l’environnement, de A (faible) à E (élevé).',
        'The Eco-score shows the impact of a product on the environment, from A (low) to E (high).',
      ),
      text(
        'Ze vertrekt van een analyse van de levenscyclus en telt labels, herkomst en verpakking mee.',
        'Il part d’une analyse du cycle de vie et tient compte des labels, de l’origine et de l’emballage.',
        'It starts from a life-cycle analysis and takes labels, origin and packaging into account.',
      ),
    ],
  },
};
