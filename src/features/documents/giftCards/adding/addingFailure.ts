import { judge } from '@/app/cache/changes/judge';
import { getFirstErrorExtensions } from '@/app/server/clientError';
import type { TextKey } from '@/i18n/textKey';

/** What is wrong with the number itself: it stays so for as long as the form is open. */
export type Refusal = 'blocked' | 'unknown';

type Message = { text: TextKey; topic: string; skipTracing?: boolean };

type Failure = { refusal?: Refusal; message?: Message };

const FAILED: Message = {
  text: 'errors:Profile.GiftCards.Add.RequestFailed',
  topic: 'Something went wrong while adding your gift card',
};

/** Mistakes of the customer, by what the server calls them. */
const MISTAKES: readonly [type: string, message: Message][] = [
  [
    'wrong-combination',
    {
      text: 'errors:Profile.GiftCards.Add.WrongCombination',
      topic: "The combination of security code and giftcard number doesn't match",
      skipTracing: true,
    },
  ],
  [
    'already-linked',
    {
      text: 'errors:Profile.GiftCards.Add.AlreadyLinked',
      topic: 'This gift card is already linked to an account',
      skipTracing: true,
    },
  ],
];

/** Why a card wasn't added, and what the customer is told about it. */
export function readAddingFailure(error: unknown): Failure {
  // A proxy's answer can have the same status, and says nothing about the card.
  if (judge(error) !== 'refused') return { message: FAILED };
  const { status, type = '' } = getFirstErrorExtensions(error) ?? {};
  if (status === 403) return { refusal: 'blocked', message: FAILED };
  if (status === 404) return { refusal: 'unknown', message: FAILED };
  if (status !== 400) return { message: FAILED };
  return { message: MISTAKES.find(([name]) => type.includes(name))?.[1] };
}
