import type { Catalogues } from './catalogues/translations';

/**
 * Every text that can be asked for: the bare path in `app`, `namespace:path` elsewhere.
 * Plurals and account-dependent texts are asked for without their ending, which the engine picks.
 */
export type TextKey = AppKey | { [N in OtherNamespace]: `${N}:${Key<N>}` }[OtherNamespace];

type AppKey = Key<'app'>;
type OtherNamespace = Exclude<keyof Catalogues, 'app'>;
type Key<N extends keyof Catalogues> = Asked<keyof Catalogues[N] & string>;

type Asked<K extends string> = K | WithoutContext<WithoutPlural<K>>;
type WithoutPlural<K extends string> = K extends
  | `${infer Base}_zero`
  | `${infer Base}_one`
  | `${infer Base}_other`
  ? Base
  : K;
type WithoutContext<K extends string> = K extends
  | `${infer Base}_registered`
  | `${infer Base}_unregistered`
  ? Base
  : K;
