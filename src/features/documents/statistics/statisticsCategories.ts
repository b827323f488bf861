import type { IconSource } from '@/theme/icons/iconSource';

/** The server's numbers for what customers spend money on. */
export const StatisticsCategories = {
  Food: '100',
  BabyFood: '101',
  BreadAndBanquet: '102',
  Freezer: '103',
  Beverages: '105',
  DriedFoods: '106',
  FruitsAndVegetables: '107',
  CookiesAndChips: '108',
  MeatFishAndPreparation: '109',
  Dairy: '110',
  NonAlcoholicBeverages: '151',
  AlcoholicBeverages: '152',
  NonFood: '200',
  CarAndBike: '201',
  BabyNonFood: '202',
  Multimedia: '203',
  Clothing: '204',
  DeskAndTravel: '205',
  ToysAndHobbies: '206',
  TerraceAndPet: '207',
  CareAndHygiene: '208',
  LivingAndCleaning: '209',
  SmokingProducts: '210',
  Energy: '300',
  Fuels: '301',
  Other: '400',
  Unknown: '-1',
} as const;

type StatisticsCategory = (typeof StatisticsCategories)[keyof typeof StatisticsCategories];

const categoryIcons: Record<StatisticsCategory, IconSource> = {
  [StatisticsCategories.Food]: 'ToolsRecipes',
  [StatisticsCategories.BabyFood]: 'CategoryBaby',
  [StatisticsCategories.BreadAndBanquet]: 'CategoryBreakfast',
  [StatisticsCategories.Freezer]: 'CategoryFreezer',
  [StatisticsCategories.Beverages]: 'CategorySoda',
  [StatisticsCategories.DriedFoods]: 'CategoryDryfood',
  [StatisticsCategories.FruitsAndVegetables]: 'CategoryVegetables',
  [StatisticsCategories.CookiesAndChips]: 'CategorySnacks',
  [StatisticsCategories.MeatFishAndPreparation]: 'CategoryMeat',
  [StatisticsCategories.Dairy]: 'CategoryDairy',
  [StatisticsCategories.NonAlcoholicBeverages]: 'CategorySoda',
  [StatisticsCategories.AlcoholicBeverages]: 'CategoryWine',
  [StatisticsCategories.NonFood]: 'CategoryNonFood',
  [StatisticsCategories.CarAndBike]: 'CategoryCarBike',
  [StatisticsCategories.BabyNonFood]: 'CategoryBaby',
  [StatisticsCategories.Multimedia]: 'CategoryMultimedia',
  [StatisticsCategories.Clothing]: 'CategoryClothing',
  [StatisticsCategories.DeskAndTravel]: 'CategoryDeskTravel',
  [StatisticsCategories.ToysAndHobbies]: 'CategoryToysHobby',
  [StatisticsCategories.TerraceAndPet]: 'CategoryPets',
  [StatisticsCategories.CareAndHygiene]: 'CategoryHygiene',
  [StatisticsCategories.LivingAndCleaning]: 'CategoryCleaning',
  [StatisticsCategories.SmokingProducts]: 'CategoryCigarette',
  [StatisticsCategories.Energy]: 'CategoryEnergy',
  [StatisticsCategories.Fuels]: 'FuelChargingStation',
  [StatisticsCategories.Other]: 'FunctionalOther',
  [StatisticsCategories.Unknown]: 'FunctionalOther',
};

/** The server may know more categories than the app. */
export const getCategoryIcon = (id: string): IconSource =>
  new Map<string, IconSource>(Object.entries(categoryIcons)).get(id) ??
  categoryIcons[StatisticsCategories.Other];
