import { Platform } from 'react-native';
import { env } from '@/app/buildSettings';
import { Section } from '@/app/errors/Section';
import { Gallery } from '@/debug';
import { useNavigationTracking } from '@/identity/analytics/screens/useNavigationTracking';
import { routingInstrumentation } from '@/identity/tracing/routingInstrumentation';
import { useLinkingOptions } from '@/navigation/links/useLinkingOptions';
import { NavContainer } from '@/navigation/NavContainer';
import { ComponentProviders } from './ComponentProviders';
import { InitializationHooks } from './InitializationHooks';
import { NavRoot } from './NavRoot';

/** `?gallery` in the browser's address shows the component kit in place of the app. */
const isGalleryWanted = () =>
  Platform.OS === 'web' && env.canDebug && new URLSearchParams(location.search).has('gallery');

export function AppScreens() {
  const trackScreen = useNavigationTracking();
  const linking = useLinkingOptions();
  if (isGalleryWanted()) {
    return (
      <ComponentProviders>
        <Gallery />
      </ComponentProviders>
    );
  }
  return (
    <NavContainer
      linking={linking}
      trackScreen={trackScreen}
      registerContainer={routingInstrumentation.registerNavigationContainer}
    >
      <ComponentProviders>
        <Section>
          <InitializationHooks />
        </Section>
        <NavRoot />
      </ComponentProviders>
    </NavContainer>
  );
}
