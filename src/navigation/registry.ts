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
 * Called once, before the first screen is drawn, with what the start knows. The error wrapper stands around each stack that
 * catches errors for what is inside it, so that the rest of the app stays usable.
 */
export function registerScreens(
  all: readonly FeatureScreens[],
  ErrorWrapper: ErrorWrapper = Fragment,
) {
  features = all;
  errorWrapper = ErrorWrapper;
}

/** For screens whose names come after the start. They may come again. */
export function addScreens(more: readonly FeatureScreens[]) {
  features = [...new Set([...features, ...more])];
}

export const getErrorWrapper = () => errorWrapper;

export function findScreen(route: Route, stack?: StackName): ScreenComponent | undefined {
  const ownScreens = ({ within }: FeatureScreens) =>
    stack && (within?.[stack] as FeatureScreens['screens']);
  return (
    findFirst((feature) => ownScreens(feature)?.[route]) ??
    findFirst(({ screens }) => screens?.[route])
  );
}

export const findFrame = (name: StackName): Frame | undefined =>
  findFirst(({ frames }) => frames?.[name]);

const findFirst = <Entry>(find: (feature: FeatureScreens) => Entry | undefined) =>
  features.map(find).find((entry) => entry !== undefined);
