/** What an order is spared once the basket holds enough of certain products. */
export const PektoCostActionTypes = {
  HomeDeliveryCostAction: 'HomeDeliveryCostAction',
  ServiceCostAction: 'ServiceCostAction',
} as const;
export type PektoCostActionTypes = (typeof PektoCostActionTypes)[keyof typeof PektoCostActionTypes];
