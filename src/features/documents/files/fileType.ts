/** What can be attached to a receipt or a warranty. */
export const FileType = { ImageFile: 'image', PdfFile: 'pdf' } as const;

export type FileType = (typeof FileType)[keyof typeof FileType];

/** Whatever isn't a picture is shown as a document. */
export const getFileType = (mimeType: string | null | undefined): FileType =>
  mimeType?.startsWith('image/') ? FileType.ImageFile : FileType.PdfFile;
