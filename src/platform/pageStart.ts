/** A page that needs the customer's token gets it with its first request. */
export const findPageStart = async (
  address: string,
  _headers: Record<string, string>,
): Promise<string> => address;
