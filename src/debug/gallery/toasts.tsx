/*
 * Shows toasts in two ways. Some are drawn in place and stay visible, so their looks can be
 * compared; others are requested through the toast hook when a button is pressed, the way a screen
 * would do it.
 */
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Toast, type ToastProps } from '@/ui/toasts/Toast';
import { type ToastRequest, useToast } from '@/ui/toasts/useToast';

/**
 * The example's props are spread last, so they can override the visibility and the silenced
 * haptics set here. The box around it has a fixed height and cuts off what falls outside.
 */
function Still(props: ToastProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.still}>
      <Toast visible withHapticFeedback={false} {...props} />
    </View>
  );
}

export const ToastByDefault = () => <Still text="Added to your list" actionText="Undo" />;
export const ToastAboutAFailure = () => (
  <Still variant="error" text="The list could not be saved" />
);
export const ToastWithWarning = () => (
  <Still
    variant="warning"
    text="You're offline. What you change is kept and sent later."
    renderLeftText={<Icon source="FunctionalWarningCircle" />}
  />
);

/**
 * Takes the name off for the button and passes the rest on as the request. Tracking is left out of
 * the props because each request gets the gallery's topic here.
 */
function Opener({ name, ...request }: Omit<ToastRequest, 'tracking'> & { name: string }) {
  const { styles } = useThemedStyles(themedStyles);
  const { showToast } = useToast();
  return (
    <View style={styles.example}>
      <Button.Secondary
        title={name}
        onPress={() => showToast({ ...request, tracking: { topic: 'gallery' } })}
      />
    </View>
  );
}

/**
 * The second request sets autoClose to 0, which is the toast meant to stay.
 */
export const ToastAtTheBottomOfTheScreen = () => (
  <>
    <Opener name="Show a toast" text="Milk is on your list" actionText="Undo" />
    <Opener name="Show one that stays" text="Updating your basket…" autoClose={0} />
    <Opener name="Show a failure" text="Milk could not be added" variant="error" />
  </>
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  example: { padding: spacing.m },
  still: { height: 160, overflow: 'hidden' },
}));
