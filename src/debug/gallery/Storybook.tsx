import { useHiddenTabBar } from '@/navigation/tabs/useHiddenTabBar';
import { GalleryScreen } from './GalleryScreen';

/** The gallery inside the app: the address belongs to the app's screens, so it stays as it is. */
export function Storybook() {
  useHiddenTabBar();
  return <GalleryScreen isInApp />;
}
