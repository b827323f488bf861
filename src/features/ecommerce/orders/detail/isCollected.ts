import { PektoOrderStatusFilter } from '@/api/schema/enums';
import type { PektoOrderSummary } from '../data/orders';

/** The customer has the groceries. */
export const isCollected = ({ status }: Pick<PektoOrderSummary, 'status'>) =>
  status === PektoOrderStatusFilter.IsCollected;
