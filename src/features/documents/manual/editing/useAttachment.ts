import { useState } from 'react';
import { UploadFile } from '@/app/server/uploadFile';
import type { PickedFile } from '@/platform/filePicker';

type StoredFile = { url: string | null; type: string | null; name: string | null };

export type Attachment = ReturnType<typeof useAttachment>;

export type AttachmentVariables = {
  /** An untouched file isn't mentioned: the server keeps it. */
  file?: UploadFile | null;
  isFileDelete: boolean;
};

/**
 * The one file that comes with a receipt or a warranty. What the customer has picked stays until it is saved, whatever
 * is heard of the stored one meanwhile.
 */
export function useAttachment(stored: StoredFile | null | undefined) {
  /** With nothing in it, the stored file goes. */
  const [change, setChange] = useState<{ file?: UploadFile }>();
  const storedFile = stored?.url
    ? { uri: stored.url, name: stored.name ?? '', type: stored.type ?? '' }
    : undefined;
  const variables: AttachmentVariables = {
    ...(change && { file: change.file ?? null }),
    isFileDelete: change !== undefined && change.file === undefined,
  };
  return {
    file: change ? change.file : storedFile,
    isChanged: change !== undefined,
    pick: (file: PickedFile) => setChange({ file: new UploadFile(file) }),
    remove: () => setChange(storedFile && {}),
    variables,
  };
}
