import type { PromotionLine } from '@/features/products';
import { leaveOutOver } from './usePromotionsAtHandover';

const until = (endDate?: string) => ({ promotionId: endDate, endDate }) as PromotionLine;

test.each<[string, string | undefined, number]>([
  ['the last day', '20240305', 2],
  ['the day after', '20240306', 1],
  ['no reserved time', undefined, 2],
])('promotions on %s', (_, day, count) => {
  expect(leaveOutOver([until('2024-03-05T11:00:00.000Z'), until()], day)).toHaveLength(count);
});
