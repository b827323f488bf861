import type { ImageURISource } from 'react-native';

export type PrivatePicture = { source: ImageURISource; release: () => void };

/** A picture that the server gives only with these headers. Phones fetch it when they draw it. */
export const fetchPrivatePicture = async (
  uri: string,
  headers: Record<string, string>,
): Promise<PrivatePicture> => ({ source: { uri, headers }, release: () => {} });
