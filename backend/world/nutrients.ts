import { text } from './language.ts';

/** By the code that recipes use, in the order of the table on a package. */
export const NUTRIENTS = {
  ENERGY: { unit: 'kcal', name: text('Energie', 'Énergie', 'Energy') },
  FAT: { unit: 'g', name: text('Vetten', 'Matières grasses', 'Fat') },
  SATURATED_FATS: {
    unit: 'g',
    name: text('waarvan verzadigd', 'dont saturées', 'of which saturated'),
  },
  CARBO_HYDRATES: { unit: 'g', name: text('Koolhydraten', 'Glucides', 'Carbohydrates') },
  SUGAR: { unit: 'g', name: text('waarvan suikers', 'dont sucres', 'of which sugars') },
  FIBRES: { unit: 'g', name: text('Vezels', 'Fibres', 'Fibre') },
  PROTEINS: { unit: 'g', name: text('Eiwitten', 'Protéines', 'Protein') },
  SALTS: { unit: 'g', name: text('Zout', 'Sel', 'Salt') },
};
