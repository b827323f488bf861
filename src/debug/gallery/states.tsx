/*
 * Shows what a screen displays when it has no content to offer: nothing found, an error, no
 * connection or still loading. The examples stand in boxes of fixed height, as these components
 * are meant for a whole screen and the gallery gives them no height of its own. None of them holds
 * state here; the connection and the timeout are handled by the components and the hook.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { EmptyState, type EmptyStateProps } from '@/ui/states/EmptyState';
import { Loader } from '@/ui/states/Loader';
import { Offline } from '@/ui/states/Offline';
import { useLoadingTimeout } from '@/ui/states/useLoadingTimeout';
import { Text } from '@/ui/text/Text';

/**
 * Passes everything on, children included, which is how the button of EmptyStateWithButton ends up
 * inside the empty state.
 */
function State(props: EmptyStateProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.screen}>
      <EmptyState {...props} />
    </View>
  );
}

export const EmptyStates = () => (
  <State
    icon="FunctionalSearch"
    title="Nothing found"
    body="Try another word, or scan the barcode of the product."
  />
);

export const EmptyStateWithButton = () => (
  <State icon="FunctionalWarningCircle" title="Something went wrong" body="Go back and try again">
    <Button.Tertiary title="Try again" />
  </State>
);

/** Switch the connection off to see its other side. */
export function OfflineState() {
  // The text is the child of Offline.State, so it is what shows while there is a connection.
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.screen}>
      <Offline.State>
        <Text.Body style={styles.text}>You are online.</Text.Body>
      </Offline.State>
    </View>
  );
}

export function ActivityIndicatorAndLoader() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <View style={styles.spinner}>
        <ActivityIndicator />
      </View>
      <View style={styles.screen}>
        <Loader loadingStep="profile" />
      </View>
    </>
  );
}

/**
 * The hook returns the component to draw, already tied to the timeout given to it. Wait out the
 * 2000 to see what follows the loading step; leaving and coming back mounts the example afresh.
 */
export function LoadingTimeout() {
  const { styles } = useThemedStyles(themedStyles);
  const { LoadingComponent } = useLoadingTimeout({ timeout: 2_000 });
  return (
    <View style={styles.screen}>
      <LoadingComponent loadingStep="profile" />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  screen: { height: 400 },
  spinner: { height: 120 },
  text: { padding: spacing.m },
}));
