import type { ComponentType } from 'react';
import { showBrandTexts } from '@/i18n/engine';
import { lazyScreen } from '@/navigation/lazyScreen';
import { drawLater } from '@/ui/drawLater';

/** All that the app takes from here. Builds for customers take `app/start/withoutDeveloperTools.ts` in its place. */
export { screens } from './screens';

export const DebugWidget = drawLater(() =>
  import('./environments/DebugWidget').then((file) => file.DebugWidget),
);

export const Gallery: ComponentType = lazyScreen(async () => {
  const [file] = await Promise.all([import('./gallery/GalleryScreen'), showBrandTexts()]);
  return file.GalleryScreen;
});
