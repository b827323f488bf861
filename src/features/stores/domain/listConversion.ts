import { OrderUnit, Unit } from '@/api/schema/enums';
import type { TransversalListToDkmListQuery } from '@/api/schema/generated/graphql';

type Converted = NonNullable<TransversalListToDkmListQuery['transversalListToDkmList']>;

export type ConversionItem = NonNullable<Converted['availableItems']>[number];

/** A list of all shops while the customer turns it into a list of the main brand. */
export type ListConversion = {
  availableItems: ConversionItem[];
  unavailableItems: ConversionItem[];
  /** Items that name no product. */
  textItems: ConversionItem[];
};

export type SwappedItem = { listItemId: string; alternativeItem: ConversionItem };
export type UpdatedItem = { listItemId: string; quantity: number; orderUnit: OrderUnit };

export const EMPTY_CONVERSION: ListConversion = {
  availableItems: [],
  unavailableItems: [],
  textItems: [],
};

/** The product that the customer found takes the place of an item that the brand doesn't have. */
export const swapItem = (
  conversion: ListConversion,
  { listItemId, alternativeItem }: SwappedItem,
): ListConversion => ({
  ...withoutItem(conversion, listItemId),
  availableItems: [asAvailableItem(alternativeItem), ...conversion.availableItems],
});

export function withoutItem(conversion: ListConversion, listItemId: string): ListConversion {
  const others = (items: ConversionItem[]) => items.filter(({ id }) => id !== listItemId);
  return {
    availableItems: others(conversion.availableItems),
    unavailableItems: others(conversion.unavailableItems),
    textItems: others(conversion.textItems),
  };
}

export const updateItem = (
  conversion: ListConversion,
  { listItemId, quantity, orderUnit }: UpdatedItem,
): ListConversion => ({
  ...conversion,
  availableItems: conversion.availableItems.map((item) =>
    item.id === listItemId && item.product
      ? { ...item, product: { ...item.product, quantity, orderUnit, unitCode: unitOf(orderUnit) } }
      : item,
  ),
});

/** Screens read the unit from here as well: the two go together. */
const unitOf = (orderUnit: OrderUnit) =>
  orderUnit === OrderUnit.Weight ? Unit.Kilogram : Unit.Piece;

function asAvailableItem(item: ConversionItem): ConversionItem {
  const { product } = item;
  const unit = product?.unitCode ?? product?.data?.orderUnit;
  const orderUnit = unit === Unit.Kilogram ? OrderUnit.Weight : OrderUnit.Piece;
  return {
    ...item,
    description: product?.data?.longName ?? item.description,
    product: {
      ...product,
      data: product?.data ?? null,
      technicalArticleNumber: product?.technicalArticleNumber ?? '',
      quantity: product?.quantity ?? 1,
      unitCode: unitOf(orderUnit),
      orderUnit,
    },
  };
}
