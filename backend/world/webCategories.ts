/*
 * Translates a department of the assortment into the number a web shop uses for it. The catalogue
 * id picks a shop, the shop's brand picks the main or the organic number, and a department without
 * a number there keeps its own id.
 */
import type { Department } from './assortment.ts';
import { shopOfCatalog, SHOPS } from './webShop.ts';

/** The web shop numbers its departments in its own way, and the organic shop in another. */
const NUMBERS: Record<string, { main: string; organic?: string }> = {
  VegetablesAndFruit: { main: '20001', organic: '20855' },
  BreadBreakfast: { main: '20007', organic: '20865' },
  Dairy: { main: '20005', organic: '20858' },
  HarvelButchery: { main: '20002', organic: '20856' },
  PreparationsCharcuterieFishVeggie: { main: '20003', organic: '20857' },
  Frozen: { main: '20014', organic: '72010' },
  DryFood: { main: '20012', organic: '20864' },
  Canned: { main: '20013', organic: '36520' },
  ChipsSnacks: { main: '20009', organic: '20862' },
  CookiesChocolateCandy: { main: '20010', organic: '20863' },
  Drinks: { main: '77502', organic: '20859' },
  Wine: { main: '77501' },
  Baby: { main: '20015', organic: '20866' },
  BodyCarePerfumery: { main: '20016', organic: '20867' },
  Housekeeping: { main: '20017', organic: '20868' },
  Pets: { main: '20018', organic: '20869' },
};

export function webCategoryId({ id, type }: Department, catalogId: string): string {
  const numbers = NUMBERS[type];
  // An unknown catalogue id counts as REDUZ and so gets the main number. Wine has no organic
  // number: for catalogue 21003 the result is the department's own id, not 77501.
  return (
    (SHOPS[shopOfCatalog(catalogId)].brand === 'TERV' ? numbers?.organic : numbers?.main) ?? id
  );
}
