import type { PrivatePicture } from './privatePicture';

/** A browser's image element sends no headers, so it gets a copy in the memory of the page. */
export async function fetchPrivatePicture(
  address: string,
  headers: Record<string, string>,
): Promise<PrivatePicture> {
  const answer = await fetch(address, { headers });
  if (!answer.ok) throw new Error(`The server answered with status ${answer.status}`);
  const uri = URL.createObjectURL(await answer.blob());
  return { source: { uri }, release: () => URL.revokeObjectURL(uri) };
}
