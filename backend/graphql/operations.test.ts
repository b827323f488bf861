/** @jest-environment node */
import {
  getNamedType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  parse,
  typeFromAST,
  type GraphQLInputType,
  type OperationDefinitionNode,
} from 'graphql';
import * as contract from '../../src/api/schema/generated/graphql.ts';
import { changeControl, resetControl } from '../control/state.ts';
import { openDatabase } from '../database.ts';
import { createHttpServer } from '../http/router.ts';
import { runForTests } from '../http/testServer.ts';
import { SEED_CUSTOMERS } from '../world/customers.ts';
import { resolvers } from './resolvers.ts';
import { graphqlRoutes } from './routes.ts';
import { loadSchema } from './schema.ts';

const schema = loadSchema();
const verifyAccessToken = async (authorization: string | undefined) => ({
  sub: String(authorization).replace('Bearer ', ''),
});
const running = runForTests(
  createHttpServer(graphqlRoutes({ schema, resolvers, verifyAccessToken })),
);

// Each operation meets the seeds, whatever the one before has changed.
beforeEach(() => openDatabase());

type Answer = {
  data: Record<string, unknown> | null;
  errors?: { message: string; extensions: { status: number; type: string; detail: string } }[];
};

async function ask(query: string, variables: object) {
  const answer = await fetch(`${running.origin}/graphql`, {
    method: 'POST',
    headers: { authorization: `Bearer ${SEED_CUSTOMERS[0]!.sub}`, 'accept-language': 'fr' },
    body: JSON.stringify({ query, variables }),
  });
  return { status: answer.status, body: (await answer.json()) as Answer };
}

const operations = Object.entries(contract)
  .filter(([name]) => name.endsWith('Document'))
  .map(([, document]) => String(document))
  .filter((query) => /^\s*(query|mutation)/.test(query))
  .map((query) => [/(?:query|mutation) (\w+)/.exec(query)![1]!, query] as const);

/** Values that mean something in the seeded world; everything else follows from its type. */
const KNOWN: Record<string, unknown> = {
  ensignCountryCode: 'HarvelBelgium',
  ensignCountryCodes: ['HarvelBelgium'],
  placeTypeId: 'Store',
  orderItemId: 'line-300100',
  zipCode: '9000',
  city: 'Gent',
  countryCode: 'BE',
  technicalArticleNumber: '300100',
  ids: ['300100', 'A8200'],
  barcode: '2000100000007',
  catalogId: '21001',
  productId: '7300100',
  technicalId: '300100',
  placeId: '6001',
  branchId: '600',
  categoryId: '1675',
  landingPageId: 'PEKTO_LANDINGPAGE_FRESH',
  recipeId: 'R1024',
  promotionId: 'A8200',
  listId: 'list-week',
  orderId: '40100118',
  handoverPointId: '5200',
  latitude: 50.72713,
  longitude: 4.21738,
  searchRadius: 20_000,
  cardNumber: '250012345678',
  postalCode: '9000',
  houseNumber: '12',
  giftCardId: 'gift-10000101',
  tcCode: 'X_TC_YELTO',
  partnerId: 'medivo',
  messageId: 'inbox-receipt',
  promoCode: 'YELTO',
  discountCode: 'YELTO',
  communicationChannelId: 'harvel-weekly',
  collectionId: 'collection-weekend',
  newEmail: 'nieuw@example.com',
};

/** What `id` and a few others mean depends on who asks. */
const SPECIAL: Record<string, Record<string, unknown>> = {
  getEnergyStation: { id: 6901, energyType: 'FUEL' },
  getFuellingPumpsOverview: { id: 6901, energyType: 'FUEL' },
  getChargingPlugsOverview: { id: 20_600, energyType: 'CHARGE' },
  getShoppingList: { id: 'list-week' },
  getShoppingListItems: { id: 'list-week' },
  listToPektoList: { id: 'list-week' },
  updateShoppingList: { id: 'list-week' },
  deleteShoppingList: { id: 'list-week' },
  removeAllListItems: { id: 'list-week' },
  validateCardNumber: { houseNumber: '12' },
  onBoardingCardNumbersAndAddress: { houseNumber: '12' },
  updateShoppingListItem: { id: 'item-bloemenvooroma' },
  deleteShoppingListItem: { id: 'item-bloemenvooroma' },
  isParticipantLimitReached: { code: 'K7DM2QXA' },
  acceptListShareUrl: { code: 'K7DM2QXA' },
  recipeDetail: { id: 'R1024' },
  removeMeal: { id: 'meal-R1023' },
  updateRecipeMeal: { id: 'meal-R1023' },
  updateTextItemMeal: { id: 'meal-R1023' },
  updatePreference: { id: 'PREF_ACCOUNT_PUSH' },
  updateAddress: {
    address: {
      countryCode: 'BE',
      postalCode: '9000',
      locationName: 'Gent',
      streetName: 'Veldstraat',
      houseNumber: '3',
    },
  },
  addGiftCard: { physicalGiftCardNumber: '6299000000000017', securityCode: '1234' },
};

/** Null is the answer while there is nothing to tell. */
const EMPTY = ['getTransactionStatus', 'seamlessPayTransaction'];

/** These need a step before them; alone they are refused, and for that reason only. */
const REFUSED: Record<string, string> = {
  authorizeSeamlessPayTransaction: '/problem/not-found/payment request',
  rejectSeamlessPayTransaction: '/problem/not-found/payment request',
  timeoutSeamlessPayTransaction: '/problem/not-found/payment request',
  verifySeamlessPayOTP: '/problem/bad-request/OTP-expired',
  enrolDeviceInSeamlessPay: '/problem/bad-request/public-key',
  enrolDeviceWithCertificate: '/problem/bad-request/certificate',
  startChargingTransaction: '/problem/forbidden/device-not-enrolled',
  startFuellingTransaction: '/problem/forbidden/device-not-enrolled',
  startFuelTransaction: '/problem/forbidden/device-not-enrolled',
  chargingTransactionStatus: '/problem/not-found/transaction',
  stopChargingTransaction: '/problem/not-found/transaction',
  getFuellingTransactionStatus: '/problem/not-found/transaction',
  getReceipt: '/problem/not-found/document',
  updateReceipt: '/problem/not-found/document',
  deleteReceipt: '/problem/not-found/document',
  getWarranty: '/problem/not-found/document',
  updateWarranty: '/problem/not-found/document',
  deleteWarranty: '/problem/not-found/document',
  pektoCheckoutOrder: 'ERR_CHECKOUT_MISSING_PORT_DATE',
  pektoReserveHandoverWindow: '/problem/bad-request/slot-unavailable',
  pektoValidateHandoverWindow: '/problem/bad-request/slot-unavailable',
  pektoUpdateContactPersonByNickname: '/problem/not-found/address',
  pektoDeleteContactPersonByNickname: '/problem/not-found/address',
};

function sample(name: string, type: GraphQLInputType): unknown {
  if (Object.hasOwn(KNOWN, name)) return KNOWN[name];
  if (isNonNullType(type)) return sample(name, type.ofType);
  if (isListType(type)) return [sample(name, type.ofType)];
  if (isEnumType(type)) return type.getValues()[0]!.value;
  if (isInputObjectType(type)) {
    const required = Object.values(type.getFields()).filter((field) => isNonNullType(field.type));
    return Object.fromEntries(
      required.map((field) => [field.name, sample(field.name, field.type)]),
    );
  }
  const scalars: Record<string, unknown> = {
    Int: 1,
    Float: 1,
    Boolean: true,
    DateTime: '2026-03-02T10:15:30.900Z',
    Date: '2026-03-02',
    Upload: null,
  };
  return getNamedType(type).name in scalars ? scalars[getNamedType(type).name] : 'brood';
}

function sampleVariables(query: string) {
  const operation = parse(query).definitions.find(
    (definition): definition is OperationDefinitionNode =>
      definition.kind === 'OperationDefinition',
  )!;
  const required = (operation.variableDefinitions ?? []).filter(
    ({ type }) => type.kind === 'NonNullType',
  );
  return Object.fromEntries(
    required.map(({ variable, type }) => {
      const name = variable.name.value;
      return [name, sample(name, typeFromAST(schema, type as never) as GraphQLInputType)];
    }),
  );
}

test.each(operations)('%s answers from the world', async (name, query) => {
  const { status, body } = await ask(query, { ...sampleVariables(query), ...SPECIAL[name] });
  const [error] = body.errors ?? [];
  expect(error?.extensions.type).toBe(REFUSED[name]);
  expect(status).toBe(error?.extensions.status ?? 200);
  if (!error && !EMPTY.includes(name)) expect(Object.values(body.data!)).not.toContain(null);
});

/** A secret for one use is a new one each time. */
const NEW_EACH_TIME = ['getStepUptokenHint', 'getTransactionNonce'];

test('what is asked again a minute later is answered as before', async () => {
  const questions = operations.filter(
    ([name, query]) => /^\s*query/.test(query) && !NEW_EACH_TIME.includes(name),
  );
  const askAll = async (moment: number) => {
    changeControl({ clockOffset: moment - Date.now() });
    const answers = questions.map(async ([name, query]) => {
      const { body } = await ask(query, { ...sampleVariables(query), ...SPECIAL[name] });
      return [name, body.data];
    });
    return Object.fromEntries(await Promise.all(answers));
  };
  // No store opens then, and no day begins.
  const moment = Date.parse('2026-03-04T13:20:10Z');
  const before = await askAll(moment);
  expect(await askAll(moment + 60_000)).toEqual(before);
  resetControl();
}, 60_000);
