import { PromotionLimitUnit, PromotionType } from '@/api/schema/enums';
import { groupFreeProducts } from './groupFreeProducts';

const gift = (id: string, startDate: string | null, endDate: string) => ({
  id,
  promotions: [
    {
      promotionId: id,
      promotionType: PromotionType.FreeProduct,
      promotionValue: '',
      promotionUnit: PromotionLimitUnit.Unit,
      minQuantity: 1,
      isPrice2: false,
      startDate,
      endDate,
    },
  ],
});

test('gifts stand by the day from which they are given', () => {
  const groups = groupFreeProducts([
    gift('later', '2024-03-08', '2024-03-14'),
    gift('first', '2024-03-01', '2024-03-07'),
    { id: 'paid', promotions: [] },
    gift('undated', null, '2024-03-07'),
    gift('second', '2024-03-01', '2024-03-10'),
  ]);
  expect(groups.map(({ products }) => products.map(({ id }) => id))).toEqual([
    ['first', 'second'],
    ['later'],
  ]);
  expect(groups[0]!.promotion.endDate).toBe('2024-03-10');
});
