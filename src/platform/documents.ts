import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import { Directory, File, FileMode, Paths } from 'expo-file-system';
import { open } from 'react-native-file-viewer-turbo';

/** Customers have copies of their own, and two documents of one name stay apart. */
export type DocumentPlace = { owner: string; address: string; name: string };

export type Download = DocumentPlace & {
  headers: Record<string, string>;
  /** Looks at the first bytes: servers also answer with error pages. */
  isAcceptable: (start: Uint8Array) => boolean;
  signal: AbortSignal;
};

export type Viewing = { name: string; type: string; closeLabel: string; onClose: () => void };

const START = 16;

const documents = new Directory(Paths.cache, 'documents');

export async function findDocument(place: DocumentPlace) {
  const file = new File(await folderOf(place), place.name);
  return file.exists ? { uri: file.uri, size: file.size ?? 0 } : undefined;
}

/** The document gets its name only once it is complete and looks right. */
export async function downloadDocument(download: Download): Promise<string> {
  const { address, headers, name, isAcceptable, signal } = download;
  const folder = await folderOf(download);
  folder.create({ intermediates: true, idempotent: true });
  const unfinishedName = `${Date.now()}.unfinished`;
  try {
    const unfinished = new File(folder, unfinishedName);
    await File.downloadFileAsync(address, unfinished, { headers, signal });
    if (!isAcceptable(readStart(unfinished))) {
      throw new Error('The server sent something else than the document');
    }
    await unfinished.move(new File(folder, name), { overwrite: true });
    return new File(folder, name).uri;
  } finally {
    const rest = new File(folder, unfinishedName);
    if (rest.exists) rest.delete();
  }
}

export const viewDocument = (uri: string, { name, onClose }: Viewing): Promise<void> =>
  open(uri, { displayName: name, onDismiss: onClose });

/** The customer chooses the app that gets it. iPhones offer that in their viewer. */
export const shareDocument = (uri: string, { name }: Pick<Viewing, 'name' | 'type'>) =>
  open(uri, { displayName: name, showOpenWithDialog: true, showAppsSuggestions: true });

/** Never fails: it is called while a customer signs out. */
export function deleteDocuments(): void {
  try {
    if (documents.exists) documents.delete();
  } catch {
    // A document that is still open. The system empties this folder from time to time.
  }
}

async function folderOf({ owner, address }: DocumentPlace) {
  const id = await digestStringAsync(CryptoDigestAlgorithm.SHA256, `${owner} ${address}`);
  return new Directory(documents, id);
}

function readStart(file: File): Uint8Array {
  const handle = file.open(FileMode.ReadOnly);
  try {
    return handle.readBytesSync(START);
  } finally {
    handle.close();
  }
}
