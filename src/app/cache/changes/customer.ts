let customer = '';

/** Whose changes are shown and sent. Empty for nobody. */
export const getCustomer = () => customer;

export function setCustomer(platformID: string): void {
  customer = platformID;
}
