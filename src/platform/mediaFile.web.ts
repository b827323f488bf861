/** Browsers keep copies themselves. */
export const fetchMediaFile = async (address: string, _name: string): Promise<string> => address;
