import { Asset } from 'expo-asset';
import { endWithin } from '@/app/helpers/endWithin';
import { FontFaces } from './fontFaces';
import { fontFiles } from './fontFiles';

/** Longer than this nobody should look at an empty page for the sake of its letters. */
const LONGEST_WAIT = 400;

/** Wait for it before the first screen. On a slow connection the system's letters stand in until ours arrive. */
export async function loadFonts(): Promise<void> {
  if (!('fonts' in document)) return;
  const faces = Object.entries(fontFiles).map(([name, file]) => loadFace(name, file));
  await endWithin(LONGEST_WAIT, Promise.all(faces));
}

async function loadFace(name: string, file: number) {
  const ending = name === FontFaces.bold ? ' Bold' : '';
  const names = ['Helvetica Neue', 'Arial', 'Roboto', 'Liberation Sans'];
  const standIn = new FontFace(
    name,
    names.map((systemName) => `local("${systemName}${ending}")`).join(),
  );
  document.fonts.add(standIn);
  try {
    const face = await new FontFace(name, `url("${Asset.fromModule(file).uri}")`).load();
    document.fonts.add(face);
    document.fonts.delete(standIn);
  } catch {
    // The stand-in stays.
  }
}
