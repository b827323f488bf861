import { OrderUnit, Unit } from '@/api/schema/enums';

type Maybe<Value> = Value | null | undefined;

/** What a list keeps for a quantity that was picked in this order unit. */
export const mapOrderUnitToUnit = (orderUnit: Maybe<OrderUnit>): Unit =>
  orderUnit === OrderUnit.Weight ? Unit.Kilogram : Unit.Piece;

/** In which order unit a picker shows what a list keeps. */
export function mapUnitToOrderUnit(unit: Unit): OrderUnit;
export function mapUnitToOrderUnit(unit: Maybe<Unit>): OrderUnit | undefined;
export function mapUnitToOrderUnit(unit: Maybe<Unit>): OrderUnit | undefined {
  if (!unit) return undefined;
  return unit === Unit.Kilogram ? OrderUnit.Weight : OrderUnit.Piece;
}

/** The unit of a product that goes on a list before the customer has chosen one. */
export function getDefaultUnit(orderUnit?: Maybe<Unit>, priceUnit?: Maybe<Unit>): Unit {
  if (orderUnit === Unit.Kilogram || orderUnit === Unit.Piece) return orderUnit;
  return orderUnit === Unit.PieceOrKilogram || priceUnit === Unit.Kilogram
    ? Unit.Kilogram
    : Unit.Piece;
}

/** In which unit a promotion is counted: pieces, unless the product is sold by weight only. */
export const getPromotionUnit = (orderUnits: Maybe<readonly OrderUnit[]>): OrderUnit =>
  orderUnits?.includes(OrderUnit.Piece) ? OrderUnit.Piece : (orderUnits?.[0] ?? OrderUnit.Piece);

const ORDER_UNITS: Record<Unit, OrderUnit[]> = {
  [Unit.Kilogram]: [OrderUnit.Weight],
  [Unit.Piece]: [OrderUnit.Piece],
  [Unit.PieceOrKilogram]: [OrderUnit.Weight, OrderUnit.Piece],
};

/** How the customer may order a product; nothing for a unit that this app doesn't know yet. */
export const mapToProductOrderUnit = (unit: Maybe<Unit>): OrderUnit[] | undefined =>
  ORDER_UNITS[unit ?? Unit.Piece];
