import { HttpError, type HttpAnswer, type HttpRequest, type Route } from '../http/router.ts';
import { verifyAccessToken } from '../identity/tokens.ts';
import { makePdf } from '../pages/pdf.ts';
import { findCustomer } from '../world/customers.ts';
import { pastSessions } from '../world/energyHistory.ts';
import { findFile } from '../world/files.ts';
import { euro, pickLanguage, showDay, showMoment, text } from '../world/language.ts';
import { round } from '../world/products.ts';
import { guaranteesOf, purchasesOf } from '../world/purchases.ts';
import { drawPaper } from './papers.ts';
import { describeAll } from './personalData.ts';

/** What belongs to a customer is given to that customer alone. */
export const fileRoutes: Route[] = [
  {
    method: 'GET',
    path: '/files/uploads/:id',
    handle: async (request) => {
      const sub = await owner(request);
      const file = await open(request.parameters.id!);
      if (file?.owner !== sub) throw new HttpError(404, 'There is no such file.');
      return {
        headers: {
          'content-type': file.type,
          'cache-control': 'private, no-store',
          'x-content-type-options': 'nosniff',
        },
        body: file.body,
      };
    },
  },
  {
    method: 'GET',
    path: '/files/:kind/:name',
    handle: async (request) => {
      const sub = await owner(request);
      const { kind, name } = request.parameters as { kind: string; name: string };
      const write = Object.hasOwn(WRITERS, kind) ? WRITERS[kind] : undefined;
      const answer = write?.(sub, name.replace(/\.(pdf|csv)$/, ''), request, name.endsWith('.csv'));
      if (!answer) throw new HttpError(404, 'There is no such file.');
      return answer;
    },
  },
];

async function open(id: string) {
  const file = findFile(id);
  return file ? { ...file, body: Buffer.from(file.content, 'base64') } : drawPaper(id);
}

async function owner({ headers }: HttpRequest): Promise<string> {
  const claims = await verifyAccessToken(headers.authorization);
  if (!claims) throw new HttpError(401, 'Sign in to get this file.');
  return claims.sub;
}

type Writer = (
  sub: string,
  id: string,
  request: HttpRequest,
  isTable: boolean,
) => HttpAnswer | null;

const pdf = (...[title, lines]: Parameters<typeof makePdf>): HttpAnswer => ({
  headers: { 'content-type': 'application/pdf', 'cache-control': 'private, no-store' },
  body: makePdf(title, lines),
});

const DISCOUNT = text('Korting', 'Réduction', 'Discount');
const TOTAL = text('Totaal', 'Total', 'Total');
const WARRANTY = text('Garantie', 'Garantie', 'Warranty');

const WRITERS: Record<string, Writer> = {
  receipts: (sub, id, { headers }) => {
    const purchase = purchasesOf(sub).find((known) => known.id === id);
    if (!purchase) return null;
    const { at, store, lines, total, discount } = purchase;
    const language = pickLanguage(headers['accept-language']);
    return pdf(store, [
      showMoment(new Date(at), language),
      ...lines.map(({ name, price, quantity }) => ({
        text: `${quantity} x ${name[language]}`,
        amount: euro(round(price * quantity)),
      })),
      ...(discount > 0 ? [{ text: DISCOUNT[language], amount: euro(-discount) }] : []),
      { text: TOTAL[language], amount: euro(total), isBold: true },
    ]);
  },
  warranties: (sub, id, { headers }) => {
    const guarantee = guaranteesOf(sub).find((known) => known.id === id);
    if (!guarantee) return null;
    const { article, store, price, from, until } = guarantee;
    const language = pickLanguage(headers['accept-language']);
    const show = (moment: string) => showDay(new Date(moment), language);
    return pdf(article[language], [
      { text: store, amount: euro(price) },
      { text: WARRANTY[language], amount: `${show(from)} - ${show(until)}` },
    ]);
  },
  'personal-data': (sub, _id, { headers }) => {
    const customer = findCustomer(sub);
    if (!customer) return null;
    return pdf(customer.name, describeAll(sub, pickLanguage(headers['accept-language'])));
  },
  'fuel-history': (sub, month, _, isTable) => {
    const rows = pastSessions(sub)
      .filter(({ kind, day }) => kind === 'FUEL' && day.startsWith(`${month}-`))
      .map(({ station, day, quantity, total }) => [
        day,
        station.name,
        quantity.toFixed(2).replace('.', ','),
        total.toFixed(2).replace('.', ','),
      ]);
    if (rows.length === 0) return null;
    if (!isTable) {
      const lines = rows.map(([day, station, litres, price]) =>
        [day, station, `${litres} L`, `EUR ${price}`].join('   '),
      );
      return pdf(`Petrava 24, ${month}`, lines);
    }
    return {
      headers: { 'content-type': 'text/csv; charset=utf-8', 'cache-control': 'private, no-store' },
      body: [['date', 'station', 'litres', 'euro'], ...rows]
        .map((row) => `${row.join(';')}\n`)
        .join(''),
    };
  },
};
