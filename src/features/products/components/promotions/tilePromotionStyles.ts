/** Rows have room for larger letters than cards. */
export const promoFontSize = (isHorizontal: boolean) => (isHorizontal ? 16 : 12);
export const promoConditionFontSize = (isHorizontal: boolean) => (isHorizontal ? 12 : 10);
