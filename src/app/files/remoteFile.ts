import { env } from '@/app/buildSettings';

/** A file to open: an address that starts with "http", or a place on the device. */
export type RemoteFile = {
  uri: string;
  name: string;
  type: string;
  /** What lies at the address still changes, so a copy on the device doesn't count. */
  isChanging?: boolean;
};

const PDF_TYPES = new Set(['application/pdf', 'com.adobe.pdf', '.pdf', 'pdf']);

export const isPdf = ({ type }: RemoteFile) => PDF_TYPES.has(type);

export const isRemote = ({ uri }: Pick<RemoteFile, 'uri'>) => uri.startsWith('http');

const PDF_SIGNATURE = [...'%PDF-'].map((letter) => letter.charCodeAt(0));

export const startsAsPdf = (start: Uint8Array) =>
  PDF_SIGNATURE.every((byte, index) => start[index] === byte);

/** The access token goes to our own servers alone, and never in the clear except on a developer's machine. */
export function mayCarryToken(address: string): boolean {
  const { origin, protocol } = new URL(address);
  const hosts = Object.values(env.hosts).flatMap(({ api, content }) => [api, content]);
  return hosts.includes(origin) && (protocol === 'https:' || env.API === 'Local');
}
