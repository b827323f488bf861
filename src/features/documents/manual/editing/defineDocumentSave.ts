import type { Server } from '@/app/cache/changes/definition';
import { defineSave } from '@/app/cache/defineSave';
import { isNotNullish } from '@/app/helpers/values';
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
  getValues(document: Document): { [Name in keyof Values]: Values[Name] | null | undefined };
  /** These say one thing together: who changes one sends them all. */
  tied?: readonly (keyof Values)[];
};

export type DocumentInput<Values> = {
  /** Without it a new one is made. */
  id?: string;
  values: Values;
  /** What the form began with: another phone may have changed the rest since. */
  before?: Values;
  file: AttachmentInput;
};

/** Nobody wants the same receipt twice: what has come of a lost answer is told by its moment. */
export function defineDocumentSave<Values extends object, Document extends Kept>({
  name,
  outdates,
  create,
  update,
  read,
  readPage,
  getValues,
  tied = [],
}: Shelf<Values, Document>) {
  const listChanged = ({ values, before }: DocumentInput<Values>) => {
    const names = Object.keys(values) as (keyof Values)[];
    const changed = names.filter((each) => values[each] !== before?.[each]);
    return changed.some((each) => tied.includes(each)) ? [...changed, ...tied] : changed;
  };
  /** What the customer has changed, over what the server has now. */
  const merge = (input: DocumentInput<Values>, stored: Document | null): Values => {
    const changed = listChanged(input) as string[];
    const newer = Object.entries(stored ? getValues(stored) : {}).filter(
      ([each, value]) => isNotNullish(value) && !changed.includes(each),
    );
    return { ...input.values, ...Object.fromEntries(newer) };
  };

  return defineSave<DocumentInput<Values>, Saved<Document>>({
    name,
    outdates,
    async send(input, { request, madeAt }) {
      const { id, file: attachment } = input;
      const { file, isFileDelete, formerUrl } = attachment;
      const moment = toStamp(madeAt);
      const currency = 'EUR';
      const upload = file && new UploadFile(file);
      if (id === undefined)
        return create(request, {
          ...input.values,
          currency,
          file: upload ?? null,
          createdAt: moment,
        });
      const stored = await read(request, id);
      // Somebody else's new photo isn't the one that was thrown away.
      const isDeleted = isFileDelete && isSameFile(stored?.fileInfo, formerUrl);
      return update(request, {
        ...merge(input, stored),
        currency,
        id,
        isFileDelete: isDeleted,
        updatedAt: moment,
        // An untouched file isn't mentioned: the server keeps it.
        ...((upload || isDeleted) && { file: upload }),
      });
    },
    async find(input, { request, madeAt }) {
      const isOfThen = (stamp: string | null | undefined) =>
        Boolean(stamp) && Date.parse(stamp!) === Date.parse(toStamp(madeAt));
      if (input.id === undefined) {
        const created = await findInPages(
          (page) => readPage(request, page),
          ({ createdAt }) => isOfThen(createdAt),
        );
        return created && describeFound(created, input.file);
      }
      const document = await read(request, input.id);
      if (!document) return undefined;
      const found = describeFound(document, input.file);
      const values = getValues(document);
      // Another phone may have moved the moment on since.
      const isIn =
        found.isFileUploadSuccessful &&
        found.isFileDeleteSuccessful &&
        listChanged(input).every((each) => values[each] === input.values[each]);
      return isOfThen(document.updatedAt) || isIn ? found : undefined;
    },
  });
}

const toStamp = (moment: number) => new Date(moment).toISOString();

const describeFound = <Document extends Kept>(
  document: Document,
  { file, isFileDelete, formerUrl }: AttachmentInput,
): Saved<Document> => {
  const { fileInfo } = document;
  const isFormer = isSameFile(fileInfo, formerUrl);
  return {
    document,
    // Phones give all their photos the same name.
    isFileUploadSuccessful: !file || (fileInfo?.name === file.name && !isFormer),
    isFileDeleteSuccessful: !isFileDelete || !isFormer,
  };
};

/** The rest of an address may be made anew for each look. */
const isSameFile = (file: Kept['fileInfo'] | undefined, url: string | undefined) =>
  Boolean(file?.url) && file!.url!.split('?')[0] === url?.split('?')[0];
