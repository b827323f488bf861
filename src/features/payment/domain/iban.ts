/** Such as "BE68539007547034", by the check digits of the standard. Only Belgian accounts can be linked. */
export function isValidIbanNumber(value: unknown): boolean {
  if (typeof value !== 'string' || !/^BE\d{14}$/.test(value)) return false;
  // The first four characters go to the end; letters count from A = 10.
  return BigInt(`${value.slice(4)}1114${value.slice(2, 4)}`) % 97n === 1n;
}

/** What stands in the field after its fixed "BE". Whoever pastes a whole number there means that one alone. */
export const readIban = (text: string): string =>
  `BE${text
    .toUpperCase()
    .replaceAll(/[\s.-]/g, '')
    .split('BE')
    .at(-1)}`;

/** In the groups that stand on a bank card, without "BE". A number that isn't complete stays as it is. */
export const groupIban = (digits: string): string =>
  digits.length === 14 ? digits.replace(/^(.{2})(.{4})(.{4})(.{4})$/, '$1 $2 $3 $4') : digits;
