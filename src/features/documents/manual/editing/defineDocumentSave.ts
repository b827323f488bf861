import type { Server } from '@/app/cache/changes/definition';
import { defineSave } from '@/app/cache/defineSave';
import { UploadFile } from '@/app/server/uploadFile';
import { findInPages, type Page } from './findInPages';
import type { AttachmentInput } from './useAttachment';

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

type Request = Server['request'];

/** How the server is asked for one kind of documents. */
type Shelf<Values, Document extends Kept> = Pick<
  Parameters<typeof defineSave>[0],
  'name' | 'outdates'
> & {
  create(
    request: Request,
    variables: Values & { currency: string; file: UploadFile | null; createdAt: string },
  ): Promise<Saved<Document>>;
  update(
    request: Request,
    variables: Values & {
      id: string;
      currency: string;
      file?: UploadFile | null;
      isFileDelete: boolean;
      updatedAt: string;
    },
  ): Promise<Saved<Document>>;
  read(request: Request, id: string): Promise<Document | null>;
  readPage(request: Request, page: number): Promise<Page<Document>>;
};

type Input<Values> = {
  /** Without it a new one is made. */
  id?: string;
  values: Values;
  file: AttachmentInput;
};

/** Nobody wants the same receipt twice: what has come of a lost answer is told by its moment. */
export const defineDocumentSave = <Values, Document extends Kept>({
  name,
  outdates,
  create,
  update,
  read,
  readPage,
}: Shelf<Values, Document>) =>
  defineSave<Input<Values>, Saved<Document>>({
    name,
    outdates,
    send({ id, values, file: { file, isFileDelete } }, { request, madeAt }) {
      const moment = toStamp(madeAt);
      const variables = { ...values, currency: 'EUR' };
      const upload = file && new UploadFile(file);
      return id === undefined
        ? create(request, { ...variables, file: upload ?? null, createdAt: moment })
        : update(request, {
            ...variables,
            id,
            isFileDelete,
            updatedAt: moment,
            // An untouched file isn't mentioned: the server keeps it.
            ...(upload !== undefined && { file: upload }),
          });
    },
    async find({ id, file }, { request, madeAt }) {
      const isOfThen = (stamp: string | null | undefined) =>
        Boolean(stamp) && Date.parse(stamp!) === Date.parse(toStamp(madeAt));
      const document =
        id === undefined
          ? await findInPages(
              (page) => readPage(request, page),
              ({ createdAt }) => isOfThen(createdAt),
            )
          : await read(request, id);
      const isSaved = id === undefined || isOfThen(document?.updatedAt);
      return document && isSaved ? describeFound(document, file) : undefined;
    },
  });

const toStamp = (moment: number) => new Date(moment).toISOString();

const describeFound = <Document extends Kept>(
  document: Document,
  { file, isFileDelete }: AttachmentInput,
): Saved<Document> => ({
  document,
  isFileUploadSuccessful: !file || document.fileInfo?.name === file.name,
  isFileDeleteSuccessful: !isFileDelete || !document.fileInfo,
});
