import { request } from 'node:http';
import { onlineManager } from '@tanstack/react-query';
import { changeControl, controlState, resetControl } from '../../../../../backend/control/state';
import { resolvers } from '../../../../../backend/graphql/resolvers';
import { graphqlRoutes } from '../../../../../backend/graphql/routes';
import { loadSchema } from '../../../../../backend/graphql/schema';
import { createHttpServer } from '../../../../../backend/http/router';
import { runForTests } from '../../../../../backend/http/testServer';
import { baskets } from '../../../../../backend/world/baskets';
import { SEED_CUSTOMERS } from '../../../../../backend/world/customers';
import { webId, webProducts } from '../../../../../backend/world/webShop';
import { OrderUnit, PektoShopName, Unit } from '@/api/schema/enums';
import { sendChangesWith } from '@/app/cache/changes/wiring';
import { UNSAFE_QUERY_CLIENT_REF as client } from '@/app/cache/queryClient';
import { GraphQLClient } from '@/app/server/graphQLClient';
import { useStore } from '@/app/store/useStore';
import { Analytics } from '@/identity/analytics/analytics';
import type { YeltoBasicProduct } from '@/features/products';
import { PEKTO_BASKET_CONTEXT_KEYS, PEKTO_BASKET_KEYS } from '../data/queryKeys';
import { getBasketContextDocument, getPektoBasketDocument } from '../operations';
import { addProduct } from './addProduct';
import { findLine, getShownBasket, getShownContext } from './basketAtServer';
import { changeLine } from './changeLine';
import { commentOnLine } from './commentOnLine';
import { emptyBasket } from './emptyBasket';
import { applyPromotionCode, deletePromotionCode } from './promotionCode';
import { selectShop } from './selectShop';

jest.mock('@/platform/secureStore', () => ({ readSecret: () => 'k'.repeat(32) }));

const { sub } = SEED_CUSTOMERS[0]!;
const running = runForTests(
  createHttpServer(
    graphqlRoutes({ schema: loadSchema(), resolvers, verifyAccessToken: async () => ({ sub }) }),
  ),
);

beforeAll(() => {
  globalThis.fetch = ask as typeof fetch;
});

/** The test's browser has no connection of its own. */
const ask = (url: string, { method, headers, body }: RequestInit) =>
  new Promise((resolve, reject) => {
    request(url, { method, headers: headers as Record<string, string> }, (answer) => {
      const status = answer.statusCode!;
      // The line can also drop within an answer.
      answer.toArray().then((parts) => {
        resolve({ ok: status < 300, status, text: async () => parts.join('') });
      }, reject);
    })
      .on('error', reject)
      .end(body);
  });

const products: YeltoBasicProduct[] = webProducts('')
  .filter(({ pieceWeight }) => !pieceWeight)
  .slice(0, 20)
  .map((product) => ({
    id: webId(product),
    name: product.name.en,
    categoryName: product.department.name.en,
    price: { basePrice: product.price, unit: Unit.Piece },
  }));
const [first, second] = products as [YeltoBasicProduct, YeltoBasicProduct];

const readBasket = () =>
  client.fetchQuery({
    queryKey: PEKTO_BASKET_KEYS.pektoBasket,
    queryFn: () => server.send({ document: getPektoBasketDocument }),
  });

let server: GraphQLClient;
beforeEach(async () => {
  resetControl();
  onlineManager.setOnline(true);
  baskets.change(sub, (basket) => void (basket.lines = []));
  client.clear();
  server = new GraphQLClient(`${running.origin}/graphql`, { authorization: 'Bearer any' });
  sendChangesWith((document, variables) =>
    server.send({ document: document.toString(), variables: (variables ?? {}) as never }),
  );
  await readBasket();
  await client.fetchQuery({
    queryKey: PEKTO_BASKET_CONTEXT_KEYS.pektoBasketContext,
    queryFn: () => server.send({ document: getBasketContextDocument }),
  });
});

const shown = ({ id }: YeltoBasicProduct) => findLine(getShownBasket(), id);
const atServer = ({ id }: YeltoBasicProduct) =>
  baskets.get(sub).lines.find(({ product }) => `7${product}` === id)?.quantity;
const refuse = (operation: string, extensions: object) =>
  changeControl({ faults: { [operation]: { kind: 'error', times: 1, extensions } as never } });

/** One press on plus, as a tile does it. */
const press = (product: YeltoBasicProduct) => {
  const line = shown(product);
  return line
    ? changeLine(line, { quantity: line.quantity + 1, isHeld: true, isSilent: true })
    : addProduct({ product, orderUnit: OrderUnit.Piece, quantity: 1 });
};

test('a hundred quick taps on twenty products end with exactly those quantities', async () => {
  const presses = new Map(products.map((product, index) => [product, 3 + (index % 5)]));
  // What a later press has replaced is never answered.
  const lastAnswers = new Map<YeltoBasicProduct, Promise<unknown>>();
  for (let turn = 0; turn < 7; turn++)
    for (const [product, count] of presses)
      if (turn < count) lastAnswers.set(product, press(product).answer);
  expect([...presses.values()].reduce((sum, count) => sum + count)).toBe(100);
  for (const [product, count] of presses) expect(shown(product)?.quantity).toBe(count);
  expect(getShownContext()?.basketItemsCount).toBe(20);

  await Promise.all(lastAnswers.values());
  for (const [product, count] of presses) expect(atServer(product)).toBe(count);
  expect(baskets.get(sub).lines).toHaveLength(20);
  const answer = await readBasket();
  expect(answer.pektoBasket?.items).toHaveLength(20);
  for (const [product, count] of presses) expect(shown(product)?.quantity).toBe(count);
});

test('a refusal takes back its own line only', async () => {
  await Promise.all([press(first).answer, press(second).answer]);
  refuse('pektoUpdateProductFromBasket', { type: 'ORDER_LIMITS_EXCEEDED' });
  const refused = changeLine(shown(first)!, { quantity: 40 });
  expect(shown(first)?.quantity).toBe(40);
  await expect(refused.answer).rejects.toBeDefined();
  const accepted = changeLine(shown(second)!, { quantity: 3 });
  await accepted.answer;
  expect(shown(first)?.quantity).toBe(1);
  expect(shown(second)?.quantity).toBe(3);
  expect(atServer(second)).toBe(3);
});

test('an amount that the server hasn’t taken doesn’t count as taken', async () => {
  await press(first).answer;
  changeControl({ faults: { pektoUpdateProductFromBasket: { kind: 'failure', times: 1 } } });
  await expect(changeLine(shown(first)!, { quantity: 4 }).answer).rejects.toBeDefined();
  expect(shown(first)?.quantity).toBe(1);
});

test('a refused product goes, and with it what was done to it since', async () => {
  refuse('pektoAddProductToBasket', { type: 'TERV_ONLY_HOP' });
  const added = press(first);
  const raised = press(first);
  expect(shown(first)?.quantity).toBe(2);
  await expect(added.answer).rejects.toMatchObject({
    response: { errors: [{ extensions: { type: 'TERV_ONLY_HOP' } }] },
  });
  await expect(raised.answer).rejects.toBeDefined();
  expect(shown(first)).toBeUndefined();
  expect(getShownContext()?.basketItemsCount).toBe(0);
});

test('a remark reaches its line, though the server didn’t know the line when it was written', async () => {
  press(first);
  const { orderItemId, productId } = shown(first)!;
  const remark = { comment: 'ripe ones', remember: false, childProductId: '1', catalogId: '' };
  await commentOnLine({ ...remark, orderItemId, productId });
  expect(shown(first)?.comment).toBe('ripe ones');
  expect(baskets.get(sub).lines).toMatchObject([{ comment: 'ripe ones' }]);
});

test('without a network a change is taken back at once', async () => {
  onlineManager.setOnline(false);
  const { answer } = press(first);
  expect(shown(first)?.quantity).toBe(1);
  await expect(answer).rejects.toBeDefined();
  expect(shown(first)).toBeUndefined();
});

test('the server adds up, whatever we showed meanwhile', async () => {
  await press(first).answer;
  const { answer } = changeLine(shown(first)!, { quantity: 4, shouldUpdateBasketPrice: true });
  await answer;
  const total = getShownBasket()?.pektoBasket?.totalPrice;
  expect(total).toBe((await readBasket()).pektoBasket?.totalPrice);
  await changeLine(shown(first)!, { quantity: 0 }).answer;
  expect(shown(first)).toBeUndefined();
  expect(atServer(first)).toBeUndefined();
});

test('an emptied basket is empty at once, and full again when the server refuses', async () => {
  await Promise.all([press(first).answer, press(second).answer]);
  const { orderId, items } = getShownBasket()!.pektoBasket!;
  const productIds = items!.map(({ productId }) => productId);
  refuse('pektoEmptyBasketV2', { type: 'ANY' });
  const refused = emptyBasket({ orderId, productIds });
  expect(getShownBasket()?.pektoBasket?.items).toEqual([]);
  expect(getShownContext()?.basketItemsCount).toBe(0);
  await expect(refused.answer).rejects.toBeDefined();
  expect(getShownBasket()?.pektoBasket?.items).toHaveLength(2);

  await emptyBasket({ orderId, productIds }).answer;
  expect(getShownBasket()?.pektoBasket?.items).toEqual([]);
  expect(baskets.get(sub).lines).toEqual([]);
});

test('an order that another phone has reopened isn’t emptied', async () => {
  await press(first).answer;
  const { orderId } = getShownBasket()!.pektoBasket!;
  baskets.change(sub, (basket) => void (basket.isAmending = true));
  await expect(emptyBasket({ orderId, productIds: [first.id] }).answer).rejects.toBeDefined();
  baskets.change(sub, (basket) => void (basket.isAmending = false));
  expect(atServer(first)).toBe(1);
});

test('a code counts once the server has said so; one that isn’t valid is remembered', async () => {
  await addProduct({ product: first, orderUnit: OrderUnit.Piece, quantity: 5 }).answer;
  const { orderId } = getShownBasket()!.pektoBasket!;
  const shownCode = () => getShownBasket()?.pektoBasket?.promotionCode;
  await applyPromotionCode({ orderId, promotionCode: 'NOTHING' }).answer;
  expect(shownCode()).toMatchObject({ code: 'NOTHING', isValid: false });
  await applyPromotionCode({ orderId, promotionCode: 'YELTO5' }).answer;
  expect(shownCode()).toMatchObject({ code: 'YELTO5', isValid: true, discount: 5 });
  await deletePromotionCode({ orderId }).answer;
  expect(shownCode()?.code).toBeFalsy();
});

test('an addition whose answer is lost is found, though the basket was read since', async () => {
  const firstLook = { kind: 'drop', times: 1 } as const;
  changeControl({
    faults: { pektoAddProductToBasket: { kind: 'lost', times: 1 }, getPektoBasket: firstLook },
  });
  const { answer } = press(first);
  while (controlState().faults.getPektoBasket)
    await new Promise((resolve) => setTimeout(resolve, 10));
  await readBasket();
  await answer;
  expect(shown(first)?.quantity).toBe(1);
});

test('a new amount whose answer was lost is counted all the same', async () => {
  await press(first).answer;
  const trackEvent = jest.spyOn(Analytics, 'trackEvent').mockReturnValue(undefined);
  changeControl({ faults: { pektoUpdateProductFromBasket: { kind: 'lost', times: 1 } } });
  const tracking = { cartMethod: 'click: +/-', productList: 'basket', productPosition: 0 };
  await changeLine(shown(first)!, { quantity: 3, tracking }).answer;
  expect(trackEvent.mock.calls).toMatchObject([
    [{ event_name: 'cart addition', products: [{ quantity: 2 }] }],
  ]);
  trackEvent.mockRestore();
});

test('a choice of shop passes for undone when nobody can tell: products wait for it', async () => {
  jest.useFakeTimers();
  const line = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('no answer'));
  const hearFailure = jest.fn();
  selectShop({ shopName: PektoShopName.Tervbe }).answer.catch(hearFailure);
  await jest.advanceTimersByTimeAsync(15_000);
  line.mockRestore();
  jest.useRealTimers();
  expect(hearFailure).toHaveBeenCalledWith(new TypeError('no answer'));
  expect(getShownContext()).toMatchObject({ shopName: 'REDUZ' });
});

test('with the shop its catalogue is chosen, however long the context takes', async () => {
  changeControl({ faults: { getBasketContext: { kind: 'failure' } } });
  await selectShop({ shopName: PektoShopName.Tervbe }).answer;
  expect(getShownContext()).toMatchObject({ shopName: 'TERVBE', catalogId: '21003' });
});

test('what the server has done is no failure when its answer is lost', async () => {
  changeControl({ faults: { '*': { kind: 'lost', times: 1 } } });
  await press(first).answer;
  const { orderId } = getShownBasket()!.pektoBasket!;
  const { productId, orderItemId } = shown(first)!;
  const remark = { comment: 'ripe', remember: false, childProductId: '1', catalogId: '' };
  const changes = [
    () => changeLine(shown(first)!, { quantity: 3 }).answer,
    () => commentOnLine({ ...remark, productId, orderItemId }),
    () => commentOnLine({ ...remark, comment: '', productId, orderItemId }),
    () => selectShop({ shopName: PektoShopName.Tervbe }).answer,
    () => applyPromotionCode({ orderId, promotionCode: 'YELTO5' }).answer,
    () => deletePromotionCode({ orderId }).answer,
  ];
  for (const change of changes) {
    changeControl({ faults: { '*': { kind: 'lost', times: 1 } } });
    await change();
  }
  changeControl({ faults: { pektoEmptyBasketV2: { kind: 'lost', times: 1 } } });
  await emptyBasket({ orderId, productIds: [productId] }).answer;
  expect(useStore.getState().currentError).toBeNull();
  expect(baskets.get(sub)).toMatchObject({ lines: [], shop: 'TERVBE', promotionCode: null });
});
