/*
 * Gives the name of each allergen in Dutch, French and English. The product sheet looks up a
 * product's allergens here without a fallback, so each key used in the product data must exist in
 * this table, spelled the same.
 */
import { text, type Text } from '../world/language.ts';

export const ALLERGEN_NAMES: Record<string, Text> = {
  Gluten: text('gluten', 'gluten', 'gluten'),
  Milk: text('melk', 'lait', 'milk'),
  Lactose: text('lactose', 'lactose', 'lactose'),
  Eggs: text('eieren', 'œufs', 'eggs'),
  Treenuts: text('noten', 'fruits à coque', 'nuts'),
  Peanuts: text('pinda’s', 'arachides', 'peanuts'),
  Soy: text('soja', 'soja', 'soy'),
  Fish: text('vis', 'poisson', 'fish'),
  Crustacean: text('schaaldieren', 'crustacés', 'crustaceans'),
  Mustard: text('mosterd', 'moutarde', 'mustard'),
  Celery: text('selder', 'céleri', 'celery'),
  Sesameseeds: text('sesam', 'sésame', 'sesame'),
  Sulphites: text('sulfiet', 'sulfites', 'sulphites'),
  Molluscs: text('weekdieren', 'mollusques', 'molluscs'),
};
