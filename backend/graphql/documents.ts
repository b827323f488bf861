/*
 * Answers queries and changes for a customer's papers. Digital receipts and warranties are worked
 * out from purchases and need a registered customer, while uploaded ones live on two shelves, one
 * list per customer, looked up by the sub that signedIn gives. Both shelves go through the same
 * helpers: create, update and drop take the shelf as their first argument, and what they or the
 * queries show of an entry passes through answer. A file is kept or removed apart from its entry,
 * so the order of those two steps matters in each change.
 */
import { randomUUID } from 'node:crypto';
import { keepFile, removeFile } from '../world/files.ts';
import { localDay } from '../world/localTime.ts';
import { describeFile, type Paper, receipts, type Receipt, warranties } from '../world/papers.ts';
import { guaranteesOf, purchasesOf } from '../world/purchases.ts';
import type { saved } from '../world/saved.ts';
import { registered, say, signedIn, type Context } from './context.ts';
import { paged } from './paging.ts';
import { forbidden, notFound } from './refusal.ts';

/**
 * What a receipt and a warranty have in common when they are sent in. The resolvers take file and
 * isFileDelete out first, so that only real fields of the entry are stored.
 */
type Change = {
  file?: File | null;
  isFileDelete?: boolean;
  createdAt?: string;
  updatedAt?: string;
};

/** Of receipts, and of warranties. */
const MOST_WITHOUT_ACCOUNT = 2;

type Listing<Sort> = { limit?: number; page?: number; sort?: Sort };
type Order = 'ASC' | 'DESC';

export const documentResolvers = {
  digitalReceipts: (
    range: { fromDate?: string; toDate?: string; minAmount?: number; maxAmount?: number },
    context: Context,
  ) =>
    purchasesOf(registered(context).sub)
      .filter(
        ({ at, total }) => within(at, range.fromDate, range.toDate) && isBetween(total, range),
      )
      .map(({ id, at, total, discount, store, storeType }) => ({
        id,
        receiptDate: at,
        totalPrice: total,
        totalDiscount: discount,
        place: { commercialName: store, storeTypeV3: storeType },
        pdfDownloadLink: `${context.origin}/files/receipts/${id}.pdf`,
      })),
  // The two ranges test different days: fromDate and toDate hold for the start of the guarantee,
  // startDate and endDate for its end. A guarantee has to pass both.
  digitalWarranties: (
    range: { fromDate?: string; toDate?: string; startDate?: string; endDate?: string },
    context: Context,
  ) =>
    guaranteesOf(registered(context).sub)
      .filter(
        ({ from, until }) =>
          within(from, range.fromDate, range.toDate) &&
          within(until, range.startDate, range.endDate),
      )
      .map((guarantee) => ({
        id: guarantee.id,
        receiptIdentifier: guarantee.receiptId,
        articlePrice: guarantee.price,
        commercialArticleIdentifier: say(guarantee.article, context),
        warrantyStartDate: guarantee.from,
        warrantyEndDate: guarantee.until,
        place: { commercialName: guarantee.store, storeTypeV3: guarantee.storeType },
        pdfDownloadLink: `${context.origin}/files/warranties/${guarantee.id}.pdf`,
      })),

  // The sort is split off because paged gets only limit and page. Ordering comes before paging,
  // otherwise each page would be sorted by itself.
  receipts: ({ sort, ...page }: Listing<{ receiptDate?: Order }>, context: Context) =>
    paged(
      inOrder(
        receipts.get(signedIn(context).sub),
        ({ receiptDate }) => receiptDate,
        sort?.receiptDate,
      ),
      page,
      (receipt) => answer(receipt, context),
    ),
  receipt: ({ id }: { id: string }, context: Context) =>
    answer(find(receipts, id, context), context),
  createReceiptV2: async (
    { file, ...input }: Change & Omit<Receipt, keyof Paper>,
    context: Context,
  ) => {
    const { entry, isFileUploadSuccessful } = await create(receipts, input, file, context);
    return { receipt: entry, isFileUploadSuccessful };
  },
  // The id is taken out of the input here, so merging the input into the entry later can't give it
  // another id.
  updateReceiptV2: async (
    { id, file, isFileDelete, ...input }: Change & { id: string },
    context: Context,
  ) => {
    const { entry, ...results } = await update(receipts, id, input, file, isFileDelete, context);
    return { receipt: entry, ...results };
  },
  deleteReceipt: ({ id }: { id: string }, context: Context) => drop(receipts, id, context),

  warranties: ({ sort, ...page }: Listing<{ validBefore?: Order }>, context: Context) =>
    paged(
      inOrder(
        warranties.get(signedIn(context).sub),
        ({ validBefore }) => validBefore,
        sort?.validBefore,
      ),
      page,
      (warranty) => answer(warranty, context),
    ),
  warranty: ({ id }: { id: string }, context: Context) =>
    answer(find(warranties, id, context), context),
  createWarrantyV2: async ({ file, ...input }: Change, context: Context) => {
    const { entry, isFileUploadSuccessful } = await create(warranties, input, file, context);
    return { warranty: entry, isFileUploadSuccessful };
  },
  updateWarrantyV2: async (
    { id, file, isFileDelete, ...input }: Change & { id: string },
    context: Context,
  ) => {
    const { entry, ...results } = await update(warranties, id, input, file, isFileDelete, context);
    return { warranty: entry, ...results };
  },
  deleteWarranty: ({ id }: { id: string }, context: Context) => drop(warranties, id, context),
};

/** Days are given as "2024-03-05T00:00"; both ends count. */
function within(moment: string, from?: string | null, to?: string | null) {
  // Moments are compared as local days, in text form, which works because year, month and day
  // stand in that order. With to at "2024-03-05T00:00", cut to "2024-03-05", a purchase late in
  // the evening of 5 March still counts. An empty or missing end leaves that side open.
  const day = localDay(new Date(moment));
  return (!from || day >= from.slice(0, 10)) && (!to || day <= to.slice(0, 10));
}

/**
 * Both limits count as inside. A missing one becomes infinite, while a limit of 0 is kept, since
 * ?? replaces only null and undefined.
 */
const isBetween = (
  amount: number,
  { minAmount, maxAmount }: { minAmount?: number; maxAmount?: number },
) => amount >= (minAmount ?? -Infinity) && amount <= (maxAmount ?? Infinity);

/**
 * Sorts a copy, so the list on the shelf keeps its own order. Anything but 'ASC' sorts descending,
 * newest first for dates.
 */
const inOrder = <T>(entries: readonly T[], value: (entry: T) => string, order: Order = 'DESC') =>
  entries.toSorted(
    (one, other) => (order === 'ASC' ? 1 : -1) * value(one).localeCompare(value(other)),
  );

/**
 * A store that holds one list of papers per customer, typed after what saved returns.
 */
type Shelf<T extends Paper> = ReturnType<typeof saved<T[]>>;

/**
 * Searches only the list of the signed-in customer, so the id of someone else's paper is answered
 * as not found.
 */
const find = <T extends Paper>(shelf: Shelf<T>, id: string, context: Context): T =>
  shelf.get(signedIn(context).sub).find((entry) => entry.id === id) ?? notFound('document');

/**
 * Adds what the stored entry lacks: the total under a second name, and a link to the file built
 * from the origin of this request. An entry without a file gets null for fileInfo.
 */
function answer<T extends Paper>(entry: T, { origin }: Context) {
  const file = entry.file ? describeFile(entry.file) : undefined;
  return {
    ...entry,
    total: entry.totalPrice,
    fileInfo: file
      ? { url: `${origin}/files/uploads/${entry.file}`, type: file.type, name: file.name }
      : null,
  };
}

async function create<T extends Paper>(
  shelf: Shelf<T>,
  input: Change,
  file: File | null | undefined,
  context: Context,
) {
  const { sub, registered: isRegistered } = signedIn(context);
  // Counted per shelf: two receipts and two warranties fit, a third of either is refused. The
  // check comes before keepFile, so a refused entry leaves no file behind.
  if (!isRegistered && shelf.get(sub).length >= MOST_WITHOUT_ACCOUNT)
    return forbidden('unregistered', 'To keep more, this needs an account.');
  // A null from keepFile means that the file was not kept. The entry is created all the same,
  // without a file, and isFileUploadSuccessful then tells the app. Sending no file counts as
  // success.
  const kept = file ? await keepFile(sub, file) : null;
  // The file and updatedAt come after the input and win over it, so a new entry starts with both
  // of its times equal. The cast is needed because Change doesn't know the fields that only one
  // kind of paper has.
  const entry = {
    id: randomUUID(),
    ...input,
    file: kept,
    updatedAt: input.createdAt,
  } as unknown as T;
  shelf.change(sub, (entries) => entries.push(entry));
  return { entry: answer(entry, context), isFileUploadSuccessful: !file || kept !== null };
}

async function update<T extends Paper>(
  shelf: Shelf<T>,
  id: string,
  input: Change,
  file: File | null | undefined,
  isFileDelete: boolean | undefined,
  context: Context,
) {
  const { sub } = signedIn(context);
  // Refuses an unknown id before a new file is stored for it.
  const before = find(shelf, id, context).file;
  const kept = file ? await keepFile(sub, file) : null;
  // The old file goes only if a new one was really kept or its deletion was asked for. If an
  // upload fails and isFileDelete is not set, kept is null, this is false, and the entry keeps the
  // file it had.
  const isReplaced = before !== null && (kept !== null || isFileDelete === true);
  if (isReplaced) removeFile(before);
  const entry = shelf.change(sub, (entries) => {
    // Looked up a second time because the entry may have been deleted while keepFile was awaited.
    const known = entries.find((candidate) => candidate.id === id) ?? notFound('document');
    // Changes the stored entry in place, and fields missing from the input stay as they are. The
    // file is the new one, else null after a deletion, else the one from before.
    return Object.assign(known, input, { file: kept ?? (isReplaced ? null : before) });
  });
  return {
    entry: answer(entry, context),
    isFileUploadSuccessful: !file || kept !== null,
    isFileDeleteSuccessful: true,
  };
}

function drop<T extends Paper>(shelf: Shelf<T>, id: string, context: Context) {
  const { sub } = signedIn(context);
  // Finding the entry first refuses an unknown id and gives the name of the file, which could not
  // be learned once the entry is gone.
  const { file } = find(shelf, id, context);
  if (file) removeFile(file);
  shelf.replace(sub, (all) => all.filter((entry) => entry.id !== id));
  return { id };
}
