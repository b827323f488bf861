import type { LocalFile } from './formDataFile';

/** Browsers hand out picked files as addresses of blobs in memory. */
export async function appendFile(form: FormData, part: string, { uri, name, type }: LocalFile) {
  const content = await (await fetch(uri)).blob();
  form.append(part, new File([content], name, { type }));
}
