/*
 * Shows alerts by way of a button that opens them, since an alert is a call and not something that
 * can stand on the page. Each example hands its request to `Opener` as props, and a press passes
 * it on to `showAlert`.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { type AlertRequest, useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';

/**
 * `name` is taken out for the button; what remains is exactly the request. That keeps the button's
 * text apart from `title`, which is the heading of the alert.
 */
function Opener({ name, ...request }: AlertRequest & { name: string }) {
  const { styles } = useThemedStyles(themedStyles);
  const showAlert = useAlert();
  return (
    <View style={styles.example}>
      <Button.Secondary title={name} onPress={() => showAlert(request)} />
    </View>
  );
}

export const AlertToConfirm = () => (
  <Opener
    name="Delete the list"
    title="Delete this list?"
    description="The list and its 12 products will be gone for everybody who shares it."
    buttons={[
      { text: 'Delete', style: 'destructive' },
      { text: 'Keep a copy', style: 'secondary' },
      { text: 'Cancel', style: 'cancel' },
    ]}
  />
);

export const AlertAboutAFailure = () => (
  <Opener
    name="Fail"
    icon="error"
    title="Your order could not be changed"
    description="Try again in a moment."
    buttons={[{ text: 'Try again' }]}
  />
);

/**
 * Leaves out both `description` and `buttons`, so it shows what `useAlert` makes of a request with
 * little more than a title.
 */
export const AlertWithoutButtons = () => (
  <Opener name="Show a notice" icon="FunctionalMoreInfo" title="Your card has been copied" />
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  example: { padding: spacing.m },
}));
