/** As people write an amount, with a comma or a point. What comes back is below zero. */
export const isPlainAmount = (text: string) => /^-?(\d+([.,]\d*)?|[.,]\d+)$/.test(text.trim());
