import { crashReporter } from '@/platform/crashReporter';
import type { NavigationReference } from '@/platform/crashReport';

let container: NavigationReference | undefined;

/** Lets crash reports and timings follow the customer from screen to screen. */
export const routingInstrumentation = {
  registerNavigationContainer(reference: NavigationReference): void {
    container = reference;
    crashReporter.registerNavigationContainer(reference);
  },
};

export const getRouteName = (): string | undefined =>
  container?.isReady() ? container.getCurrentRoute()?.name : undefined;
