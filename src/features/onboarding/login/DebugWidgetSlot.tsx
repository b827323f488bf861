import type { ComponentType } from 'react';
import { env } from '@/app/buildSettings';

const Nothing = () => null;
let DebugWidget: ComponentType = Nothing;

/** The start of the app hands it in: features know no developer tools. */
export function provideDebugWidget(Widget: ComponentType): void {
  DebugWidget = Widget;
}

/** Builds for customers never draw the widget, so they never fetch it either. */
export const DebugWidgetSlot = () => (env.canDebug || env.canChangeEnv ? <DebugWidget /> : null);
