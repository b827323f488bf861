import { type ComponentType, createElement, type ReactNode } from 'react';
import { env } from '@/app/buildSettings';

type Wrapper = ComponentType<{ children?: ReactNode }>;

/** Every wrapper that can close a part of the app is made with this: developers walk through. */
export function maintenanceComponent(
  Component: Wrapper,
  { displayName = Component.displayName ?? Component.name }: { displayName?: string } = {},
): Wrapper {
  const MaintenanceComponent: Wrapper = ({ children }) =>
    env.isDebugBuild ? children : createElement(Component, null, children);
  MaintenanceComponent.displayName = displayName;
  return MaintenanceComponent;
}
