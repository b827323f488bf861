export type LocalFile = { uri: string; name: string; type: string };

/** React Native reads the file itself when it sends the form. */
export async function appendFile(form: FormData, part: string, { uri, name, type }: LocalFile) {
  form.append(part, { uri, name, type } as unknown as Blob);
}
