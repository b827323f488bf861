import { useState } from 'react';
import type { PickedFile } from '@/platform/filePicker';

type StoredFile = { url: string | null; type: string | null; name: string | null };

export type Attachment = ReturnType<typeof useAttachment>;

export type AttachmentInput = {
  /** Nothing where it is untouched. */
  file?: PickedFile | null;
  isFileDelete: boolean;
  /** Of the stored file that goes with it. */
  formerUrl?: string;
};

/**
 * The one file that comes with a receipt or a warranty. What the customer has picked stays until it is saved, whatever
 * is heard of the stored one meanwhile.
 */
export function useAttachment(stored: StoredFile | null | undefined) {
  /** With nothing in it, the stored file goes. */
  const [change, setChange] = useState<{ file?: PickedFile; formerUrl?: string }>();
  const storedFile = stored?.url
    ? { uri: stored.url, name: stored.name ?? '', type: stored.type ?? '' }
    : undefined;
  const formerUrl = storedFile?.uri;
  const input: AttachmentInput = {
    ...(change && { file: change.file ?? null, formerUrl: change.formerUrl }),
    isFileDelete: change !== undefined && change.file === undefined,
  };
  return {
    file: change ? change.file : storedFile,
    isChanged: change !== undefined,
    pick: (file: PickedFile) => setChange({ file, formerUrl }),
    remove: () => setChange(storedFile && { formerUrl }),
    input,
  };
}
