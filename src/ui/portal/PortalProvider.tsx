import { Fragment, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { usePortalStore } from './portalStore';

/** The layer above all screens, once at the root of the app. Whatever isn't covered by a portal stays usable. */
export function PortalProvider({ children }: { children?: ReactNode }) {
  return (
    <>
      {children}
      <PortalHost />
    </>
  );
}

/** Apart, so that a change of what lies above doesn't draw the app below again. */
function PortalHost() {
  const contents = usePortalStore((state) => state.contents);
  return (
    <View style={styles.host}>
      {Object.entries(contents).map(([id, content]) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  host: {
    ...StyleSheet.absoluteFill,
    // In a browser the page may scroll; this layer stays.
    ...Platform.select({ web: { position: 'fixed' } as object }),
    pointerEvents: 'box-none',
  },
});
