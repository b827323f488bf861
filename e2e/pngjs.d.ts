/**
 * Types only the synchronous reading of a PNG into pixels and size.
 */
declare module 'pngjs' {
  export const PNG: {
    sync: { read(file: Buffer): { data: Buffer; width: number; height: number } };
  };
}
