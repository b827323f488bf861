/*
 * Prepares eco-score attributes for display: drops those that get no chart, sorts the others in a
 * fixed order and picks out the two totals. It also maps a label to its theme colour. The
 * functions work on copies, so the lists on the product keep their order.
 */
import { EcoScoreL1Title, EcoScoreL2Title } from '@/api/schema/enums';
import type { ThemeColors } from '@/theme/theme';
import type { YeltoProduct } from '../../domain/product';

type List<Name extends 'ecoScoreL1Attributes' | 'ecoScoreL2Attributes'> = NonNullable<
  YeltoProduct[Name]
>;

/**
 * The position in this list is the sort key. A title that is missing here gets -1 from indexOf and
 * would come first, so a new phase needs a place in it. Null is in the type only so that indexOf
 * accepts an untitled attribute.
 */
const PHASES: readonly (EcoScoreL2Title | null)[] = [
  EcoScoreL2Title.Agriculture,
  EcoScoreL2Title.Processing,
  EcoScoreL2Title.Packaging,
  EcoScoreL2Title.Transportation,
  EcoScoreL2Title.Distribution,
  EcoScoreL2Title.Consumption,
];

const EFFORTS: readonly (EcoScoreL1Title | null)[] = [
  EcoScoreL1Title.Endangered,
  EcoScoreL1Title.Packaging,
  EcoScoreL1Title.IngredientCradle,
  EcoScoreL1Title.IngredientTransport,
  EcoScoreL1Title.Labels,
];

const TOTALS: readonly EcoScoreL1Title[] = [
  EcoScoreL1Title.BonusMalus,
  EcoScoreL1Title.LifecycleAnalysis,
];

/** From the field to the bin. */
export const lifeCycleAttributes = (phases?: List<'ecoScoreL2Attributes'> | null) =>
  phases && {
    attributes: phases
      .filter(({ title }) => title)
      .toSorted((one, other) => PHASES.indexOf(one.title) - PHASES.indexOf(other.title)),
  };

/** What the makers do for the planet, and the two scores that the total is made of. */
export function bonusMalusAttributes(attributes?: List<'ecoScoreL1Attributes'> | null) {
  if (!attributes) return undefined;
  // Searches the full list, since the totals are gone from the filtered one. A total that is
  // absent gives undefined.
  const getScore = (total: EcoScoreL1Title) =>
    attributes.find(({ title }) => title === total)?.value;
  return {
    attributes: attributes
      .filter(({ title }) => title && !TOTALS.includes(title))
      .toSorted((one, other) => EFFORTS.indexOf(one.title) - EFFORTS.indexOf(other.title)),
    lifeCycleAnalysisScore: getScore(EcoScoreL1Title.LifecycleAnalysis),
    bonusMalusScore: getScore(EcoScoreL1Title.BonusMalus),
  };
}

/**
 * Label "B" reads colorEcoScoreB. The check against LABELS comes first, so an unknown label gives
 * undefined and not a lookup of a colour that may not exist.
 */
export const ecoScoreColor = (colors: ThemeColors, label?: string | null): string | undefined =>
  label && LABELS.includes(label) ? colors[`colorEcoScore${label as 'A'}`] : undefined;

const LABELS = ['A', 'B', 'C', 'D', 'E'];
