import type { QueryClient, QueryKey } from '@tanstack/react-query';
import type { QueryKeyFor } from '../queryKeys';
import type { OperationDocument } from '../useRequest';
import type { Verdict } from './change';

export type ChangeDefinition<Input, Reply> = {
  /** Stored with every change, so it can't be renamed later. */
  name: string;
  send(input: Input, server: Server): Promise<Reply>;
  /** Ids: first of what it is about, then of what that needs. Changes that are tied by them are sent in order. */
  touches(input: Input): readonly string[];
  /** Names it to the customer, should it be refused: "Charcoal". Without it nobody is told. */
  describe?(input: Input): string;
  /** It makes what its first id names. Refused, all later changes that touch it go too. */
  isCreation?: boolean;
  /** What is gone already counts as removed. */
  isRemoval?: boolean;
  /** It says all there is to say about its first id, so an earlier one that still waits needn't be sent. */
  lastWins?: boolean;
  /** Fails at once without a connection, and ends with the app. Otherwise it waits, for as long as it takes. */
  needsConnection?: boolean;
  /**
   * For what needs a connection: the reply once the server has it, nothing while it hasn't. A lost answer is looked up
   * with it (`doOnce`); without it, it counts as a refusal. `sendAgain`: the server takes it twice without harm.
   */
  find?: Find<Input, Reply> | 'sendAgain';
  /** It does harm when it passes for undone: after a lost answer even a very slow server gets its time. */
  isPatient?: boolean;
  /** For failures that mean something else here than usual. */
  judge?(error: unknown): Verdict | undefined;
  /** The message of a refusal, if the usual one isn't enough. Null: its maker shows one. */
  explain?(error: unknown, input: Input): string | null | undefined;
  /** What analytics call a refusal, where they know it by a name of its own: else "something went wrong". */
  topic?(input: Input): string;
  /** The message of a refusal offers another try. */
  offersRetry?: boolean;
  /** What the server has answered to these holds no longer. Every tab asks for it anew. */
  outdates?(input: Input, reply: Reply | undefined): readonly QueryKey[];
  /** Runs once, where it was sent, whichever screen is open by then. */
  onAccepted?(input: Input, reply: Reply | undefined, client: QueryClient): void;
};

export type Find<Input, Reply> = (input: Input, server: Server) => Promise<Reply | undefined>;

/** What a change can ask while it is sent. */
export type Server = {
  request<Data, Variables>(
    document: OperationDocument<Data, Variables>,
    variables: NoInfer<Variables>,
  ): Promise<Data>;
  /** When the customer made the change, in milliseconds. */
  madeAt: number;
  /** The server's last answer, with what it has accepted since: ids that it gave stand there. */
  getAnswer<Data>(queryKey: QueryKeyFor<Data>): Data | undefined;
};

/**
 * The answer with the change in it; the same object when it is in there already. It can run many times for one change,
 * so new ids and times belong into the input.
 */
export type Lay<Data, Input, Reply> = (
  data: Data,
  input: Input,
  about: { queryKey: QueryKey; isAccepted: boolean; reply?: Reply },
) => Data;

export type LayOptions<Data, Input> = {
  /**
   * The change can't be fully laid over the answer, for it holds bare numbers or comes in pages that now begin
   * elsewhere. It is asked for again once all is sent.
   */
  hasCounts?: boolean | ((input: Input) => boolean);
  /**
   * The layer adds to bare numbers, which can't tell whether the change is in. They are right all the same, unless an
   * answer came between the change and its acceptance: only then it is asked for again.
   */
  addsUp?: boolean;
  /** What to show before the server has ever answered, for something that was made on this device. */
  startWith?: (input: Input) => Data;
};

export type Layer = {
  findKey(input: unknown): QueryKey;
  lay: Lay<unknown, unknown, unknown>;
} & LayOptions<unknown, unknown>;

export type Kind = { definition: ChangeDefinition<never, unknown>; layers: Layer[] };
