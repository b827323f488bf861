import { Directory, File, Paths } from 'expo-file-system';

const folder = new Directory(Paths.cache, 'media');

/** Kept on the device for good: a changed picture or film comes under another name. */
export async function fetchMediaFile(address: string, name: string): Promise<string> {
  const file = new File(folder, name);
  if (file.exists) return file.uri;
  folder.create({ intermediates: true, idempotent: true });
  const unfinishedName = `${Date.now()}.unfinished`;
  try {
    // It gets its name only once it is complete; an answer that isn't the file fails.
    const unfinished = new File(folder, unfinishedName);
    await File.downloadFileAsync(address, unfinished);
    await unfinished.move(file, { overwrite: true });
    return new File(folder, name).uri;
  } finally {
    const rest = new File(folder, unfinishedName);
    if (rest.exists) rest.delete();
  }
}
