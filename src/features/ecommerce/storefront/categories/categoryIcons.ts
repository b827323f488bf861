import { PektoShopName } from '@/api/schema/enums';
import type { IconSource } from '@/theme/icons/iconSource';

/** Each shop numbers its categories in its own way; what is new has no picture yet. */
export const getPektoCategoryIcon = (
  categoryId: string,
  shopName?: PektoShopName | null,
): IconSource =>
  (shopName === PektoShopName.Tervbe ? TERRAVI_ICONS : HARVEL_ICONS)[categoryId] ??
  'CategoryPlaceholder';

const HARVEL_ICONS: Readonly<Record<string, IconSource>> = {
  '77501': 'CategoryWine', // Alcohol
  '72025': 'CategoryWine', // Alcoholic beverages
  '72024': 'CategorySoda', // All drinks
  '20019': 'CategoryHome', // Around the house
  '20015': 'CategoryBaby', // Baby
  '58503': 'CategoryBbq', // Bbq
  '91501': 'ToolsPromotions', // Brands festival
  '20007': 'CategoryBread', // Bread
  '20008': 'CategoryBakery', // Breakfast
  '20005': 'CategoryDairy', // Cheese
  '20009': 'CategorySnacks', // Chips
  '51501': 'CategoryChristmas', // Christmas
  '20017': 'CategoryCleaning', // Cleaning
  '77502': 'CategorySoda', // Drinks
  '87530': 'ToolsPromotions', // Drinks discounts
  '20013': 'CategoryConserve', // Dry food
  '72006': 'CategoryEaster', // Easter
  '20014': 'CategoryFreezer', // Freezer
  '20003': 'CategoryFreshFood', // Fresh preparations
  '81007': 'CategoryHalloween', // Halloween
  '20016': 'CategoryHygiene', // Hygiene
  '86004': 'ToolsPromotions', // Maintenance
  '20004': 'CategoryMealbox', // Mealbox
  '20002': 'CategoryFish', // Meat
  '77503': 'CategoryOnlinePromo', // Online only promo
  '96003': 'CategoryOnlinePromo', // Online only promo2
  '86003': 'CategoryOnlinePromo', // Online only promo3
  '72001': 'CategoryParty', // Party
  '20012': 'CategoryNoodles', // Pasta
  '20018': 'CategoryPets', // Pets
  '49502': 'CategorySinterklaas', // Saint nicolas
  '20011': 'CategoryDryfood', // Spices
  '': 'CategorySportFood', // Sportfood
  '87514': 'ToolsPromotions', // Stock up
  '91613': 'ToolsPromotions', // Summer
  '20010': 'CategoryCandy', // Sweets
  '20001': 'CategoryVegetables', // Vegetables
};

const TERRAVI_ICONS: Readonly<Record<string, IconSource>> = {
  '20870': 'CategoryHome', // Around the house
  '20866': 'CategoryBaby', // Baby
  '58513': 'CategoryBbq', // Bbq
  '20865': 'CategoryNoodles', // Bread
  '20860': 'CategoryBread', // Breakfast
  '20861': 'CategoryBakery', // Charcuterie
  '20858': 'CategoryDairy', // Cheese
  '20862': 'CategorySnacks', // Chips
  '20868': 'CategoryCleaning', // Cleaning
  '20859': 'CategorySoda', // Drinks
  '36520': 'CategoryConserve', // Dry food
  '54506': 'CategoryEaster', // Easter
  '72010': 'CategoryFreezer', // Freezer
  '20857': 'CategoryFreshFood', // Fresh preparations
  '20867': 'CategoryHygiene', // Hygiene
  '20856': 'CategoryFish', // Meat
  '20869': 'CategoryPets', // Pets
  '20864': 'CategoryDryfood', // Spices
  '37505': 'CategorySportFood', // Sportfood
  '20863': 'CategoryCandy', // Sweets
  '20855': 'CategoryVegetables', // Vegetables
};
