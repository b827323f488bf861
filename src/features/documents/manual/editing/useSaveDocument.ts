import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useCallback } from 'react';
import { doOnce } from '@/app/cache/doOnce';
import { type SendOperation, useSendOperation } from '@/app/cache/useRequest';
import { findInPages, type Page } from './findInPages';
import type { AttachmentVariables } from './useAttachment';

export type Kept = {
  id: string;
  fileInfo: { url: string | null; type: string | null; name: string | null } | null;
  createdAt: string | null;
  updatedAt: string | null;
};

/** The file can fail alone: the rest is saved then. */
export type Saved<Document> = {
  document?: Document | null;
  isFileUploadSuccessful?: boolean | null;
  isFileDeleteSuccessful?: boolean | null;
};

/** How the server is asked for one kind of documents. */
export type Shelf<Input, Document extends Kept> = {
  create(send: SendOperation, variables: Input & object): Promise<Saved<Document>>;
  update(send: SendOperation, variables: Input & object): Promise<Saved<Document>>;
  read(send: SendOperation, id: string): Promise<Document | null>;
  readPage(send: SendOperation, page: number): Promise<Page<Document>>;
  getKeys(id: string): readonly QueryKey[];
};

/** Saves a new document, or the one with that id: now or not at all. It ends once the lists know. */
export function useSaveDocument<Input, Document extends Kept>(shelf: Shelf<Input, Document>) {
  const client = useQueryClient();
  const send = useSendOperation();
  return useCallback(
    async (id: string | undefined, input: Input, file: AttachmentVariables) => {
      const moment = new Date().toISOString();
      const values = { ...input, currency: 'EUR' };
      const isOfNow = (stamp: string | null) =>
        stamp !== null && Date.parse(stamp) === Date.parse(moment);

      const save = () =>
        id === undefined
          ? shelf.create(send, { ...values, file: file.file ?? null, createdAt: moment })
          : shelf.update(send, { ...values, ...file, id, updatedAt: moment });
      // Nobody wants the same receipt twice, or to be told of a failure that is none.
      const find = async () => {
        const document =
          id === undefined
            ? await findInPages(
                (page) => shelf.readPage(send, page),
                ({ createdAt }) => isOfNow(createdAt),
              )
            : await shelf.read(send, id);
        const isSaved = id === undefined || isOfNow(document?.updatedAt ?? null);
        return document && isSaved ? describeFound(document, file) : undefined;
      };
      const saved = await doOnce(save, find);
      await Promise.all(
        shelf.getKeys(id ?? '').map((queryKey) => client.invalidateQueries({ queryKey })),
      );
      return saved;
    },
    [client, send, shelf],
  );
}

const describeFound = <Document extends Kept>(
  document: Document,
  { file, isFileDelete }: AttachmentVariables,
): Saved<Document> => ({
  document,
  isFileUploadSuccessful: !file || document.fileInfo?.name === file.name,
  isFileDeleteSuccessful: !isFileDelete || !document.fileInfo,
});
