import { round, type Product } from '../world/products.ts';

export const ecoPoints = ({ ecoScore, index }: Product) =>
  ({ A: 82, B: 64, C: 48, D: 30, E: 12 })[ecoScore!]! + (index % 8);

/** Points that labels, origin and packaging add to the life-cycle analysis, or take away. The app draws no scale that begins at 0. */
export function ecoParts(product: Product) {
  const bonus = [
    { title: 'Labels', value: product.maker === 'b' ? 15 : 0, minValue: -5, maxValue: 20 },
    { title: 'IngredientTransport', value: (product.index * 3) % 9, minValue: -5, maxValue: 15 },
    { title: 'IngredientCradle', value: (product.index % 6) - 2, minValue: -5, maxValue: 5 },
    { title: 'Packaging', value: -((product.index * 5) % 11), minValue: -15, maxValue: 5 },
    { title: 'Endangered', value: product.index % 4 === 0 ? -10 : 0, minValue: -10, maxValue: 5 },
  ];
  const sum = bonus.reduce((all, { value }) => all + value, 0);
  return [
    {
      title: 'LifecycleAnalysis',
      subTitle: null,
      value: Math.min(100, Math.max(0, ecoPoints(product) - sum)),
      minValue: 0,
      maxValue: 100,
    },
    { title: 'BonusMalus', subTitle: null, value: sum, minValue: -30, maxValue: 40 },
    ...bonus.map((part) => ({ ...part, subTitle: null })),
  ];
}

/** Shares of the steps between the field and the table, in per cent. */
export function lifeCycle({ index }: Product) {
  const farming = 58 + (index % 20);
  const rest = 100 - farming;
  const shares = {
    Agriculture: farming,
    Processing: rest * 0.4,
    Packaging: rest * 0.25,
    Transportation: rest * 0.2,
    Distribution: rest * 0.1,
    Consumption: rest * 0.05,
  };
  return Object.entries(shares).map(([title, value]) => ({
    title,
    value: round(value),
    minValue: 1,
    maxValue: 100,
  }));
}
