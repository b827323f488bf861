import { type RefObject, useImperativeHandle, useRef } from 'react';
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

type TrackerRef = RefObject<ReturnType<typeof useNavigationTracking> | null>;

/** Apart, since it reads much of what the server has told: an answer that breaks it costs some events, not the app. */
function ScreenTracking({ ref }: { ref: TrackerRef }) {
  const trackScreen = useNavigationTracking();
  useImperativeHandle(ref, () => trackScreen);
  return null;
}

export function AppScreens() {
  const trackScreen: TrackerRef = useRef(null);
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
      trackScreen={(state) => trackScreen.current?.(state)}
      registerContainer={routingInstrumentation.registerNavigationContainer}
    >
      <ComponentProviders>
        <Section>
          <ScreenTracking ref={trackScreen} />
        </Section>
        <Section>
          <InitializationHooks />
        </Section>
        <NavRoot />
      </ComponentProviders>
    </NavContainer>
  );
}
