/** @jest-environment node */
import { bonusMalusAttributes, lifeCycleAttributes } from './ecoScoreAttributes';

/**
 * The const type parameter keeps each title as its literal type instead of string, so the results
 * fit the attribute lists. The scale of -10 to 10 is the same throughout, as these tests look at
 * titles and values only.
 */
const attribute = <const Title>(title: Title, value = 1) => ({
  title,
  value,
  minValue: -10,
  maxValue: 10,
  subTitle: null,
});

// The input runs backwards and holds a null title, so this covers the sorting and the dropping at
// once.
test('the phases come in the order of a product’s life', () => {
  const phases = [attribute('Consumption'), attribute(null), attribute('Agriculture')] as const;
  expect(lifeCycleAttributes([...phases])?.attributes.map(({ title }) => title)).toEqual([
    'Agriculture',
    'Consumption',
  ]);
});

test('the totals are no efforts', () => {
  const efforts = [
    attribute('Labels'),
    attribute('BonusMalus', -6),
    attribute('Endangered'),
  ] as const;
  // The rest pattern collects whatever stands beside the attributes, here the two scores. No life
  // cycle total was put in, hence the undefined.
  const { attributes, ...scores } = bonusMalusAttributes([...efforts])!;
  expect(attributes.map(({ title }) => title)).toEqual(['Endangered', 'Labels']);
  expect(scores).toEqual({ bonusMalusScore: -6, lifeCycleAnalysisScore: undefined });
});
