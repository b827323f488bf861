import { isObject } from '../helpers/values';

/** A file that the customer picked. As the value of a variable it travels along with the request. */
export class UploadFile {
  /** Where the file lies on the device. */
  readonly uri: string;
  readonly name: string;
  readonly type: string;

  constructor({ uri, name, type }: { uri: string; name: string; type: string }) {
    this.uri = uri;
    this.name = name;
    this.type = type;
  }
}

/** The files of a variable record with the paths where they stood, and the record without them. */
export function takeFilesOut(variables: Record<string, unknown>) {
  const files: { path: string; file: UploadFile }[] = [];

  const withoutFiles = (value: unknown, path: string): unknown => {
    if (value instanceof UploadFile) {
      files.push({ path, file: value });
      return null;
    }
    if (Array.isArray(value))
      return value.map((item, index) => withoutFiles(item, `${path}.${index}`));
    if (!isObject(value) || Object.getPrototypeOf(value) !== Object.prototype) return value;
    return Object.fromEntries(
      Object.entries(value).map(([key, member]) => [key, withoutFiles(member, `${path}.${key}`)]),
    );
  };

  return { variables: withoutFiles(variables, 'variables'), files };
}
