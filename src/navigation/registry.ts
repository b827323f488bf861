import { type ComponentType, Fragment, type ReactNode } from 'react';
import type { LazyScreen } from './lazyScreen';
import type { ScreenOf, StackName } from './manifest';
import type { Route } from './route';

/** What a frame may tell the stack inside it. */
export type StackProps = {
  /** Where the stack begins, when that depends on the customer. */
  initialRoute?: Route;
  /** More first parameters, by screen. */
  parameters?: { readonly [Name in Route]?: object };
};

/** Stands around a stack: its theme, guards and contexts. It draws `Stack` once the customer may enter. */
export type Frame = ComponentType<{ Stack: ComponentType<StackProps> }>;

type ScreenComponent = LazyScreen | ComponentType;

/** What a feature brings. Its `screens.ts` exports one of these. */
export type FeatureScreens = {
  screens?: { readonly [Name in Route]?: ScreenComponent };
  /** Screens that one stack shows differently, behind a guard of its own for example. */
  within?: {
    readonly [Name in StackName]?: { readonly [Screen in ScreenOf<Name>]?: ScreenComponent };
  };
  frames?: { readonly [Name in StackName]?: Frame };
};

type ErrorWrapper = ComponentType<{ children?: ReactNode }>;

let features: readonly FeatureScreens[] = [];
let errorWrapper: ErrorWrapper = Fragment;

/**
 * Called once, before the first screen is drawn. The error wrapper stands around each stack that
 * catches errors for what is inside it, so that the rest of the app stays usable.
 */
export function registerScreens(
  all: readonly FeatureScreens[],
  ErrorWrapper: ErrorWrapper = Fragment,
) {
  features = all;
  errorWrapper = ErrorWrapper;
}

export const getErrorWrapper = () => errorWrapper;

export function findScreen(route: Route, stack?: StackName): ScreenComponent | undefined {
  return (
    findFirst(({ within }) => stack && readEntry<ScreenComponent>(within?.[stack], route)) ??
    findFirst(({ screens }) => readEntry<ScreenComponent>(screens, route))
  );
}

export const findFrame = (name: StackName): Frame | undefined =>
  findFirst(({ frames }) => frames?.[name]);

const readEntry = <Entry>(entries: object | undefined, key: string) =>
  (entries as Record<string, Entry | undefined> | undefined)?.[key];

function findFirst<Entry>(find: (feature: FeatureScreens) => Entry | undefined): Entry | undefined {
  for (const feature of features) {
    const entry = find(feature);
    if (entry) return entry;
  }
  return undefined;
}
