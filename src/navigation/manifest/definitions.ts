import type { FeatureFlagName } from '@/app/configuration/defaultFeatureFlags';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import type { Route } from '../route';

/** `divided` has a line below it, `plain` has none. */
export type HeaderKind = 'hidden' | 'divided' | 'plain';

export type ScreenDefinition = {
  route: Route;
  /** Absent: the screen names itself. */
  title?: TextKey;
  /** A title that is the same in every language. */
  fixedTitle?: string;
  /** While the flag is off, the screen doesn't exist. */
  flag?: FeatureFlagName;
  header?: HeaderKind;
  /** A brand's sign before the title, in a plain header. */
  sign?: IconSource;
  /** A modal closes; anything else goes back. */
  presentation?: 'modal' | 'card';
  /** `vertical` slides up from the bottom edge. */
  transition?: 'vertical' | 'none';
  background?: 'white';
  /** What the screen is given when its caller says nothing about it. */
  parameters?: Readonly<Record<string, unknown>>;
};

export type StackDefinition = {
  /** For screens that look for the stack around them. */
  id?: string;
  /** Absent: the first one. */
  initial?: Route;
  /** The platform's own stack instead of ours. */
  isNative?: boolean;
  /** These hold for each screen that doesn't say otherwise. */
  header?: HeaderKind;
  presentation?: 'modal';
  background?: 'white';
  /** A screen that fails takes only this stack with it, and errors for the customer show here. */
  catchesErrors?: boolean;
  screens: readonly ScreenDefinition[];
  /** What most customers open next: fetched as soon as the stack has come to rest. */
  soon?: readonly Route[];
};

/** Keeps the names as they are written, so that the type checker knows which screens a stack has. */
export const defineStack = <const Stack extends StackDefinition>(stack: Stack): Stack => stack;
