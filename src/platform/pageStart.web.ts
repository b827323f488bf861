/**
 * A frame sends no headers. So the app asks the back end itself where the way through the sign-on leads, and the
 * frame begins there.
 */
export async function findPageStart(
  address: string,
  headers: Record<string, string>,
): Promise<string> {
  if (!headers.authorization) return address;
  const response = await fetch(address, { headers });
  if (!response.ok) throw new Error(`The sign-on answered ${response.status}`);
  const { location } = (await response.json()) as { location: string };
  return location;
}
