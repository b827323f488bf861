/*
 * Shows a call-to-action page in its two modes, the same kind of page as a modal, and two ordinary
 * modals that are asked for at once. The pages are drawn inline by Page, which fills in defaults
 * that its caller can override. The modals open from a button and keep their visibility in local
 * state, which their close handlers change.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { illustrationsSuccessCardLinked } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { CTAView, type CTAViewProps } from '@/ui/modals/CTAView';
import { Modal } from '@/ui/modals/Modal';
import { Text } from '@/ui/text/Text';

/**
 * The props are spread last, so whatever a caller passes replaces the defaults, the buttons
 * included. The button looks at the mode as well: without a mode, or with any other than
 * secondary, it is inverted.
 */
function Page(props: CTAViewProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.page}>
      <CTAView
        image={illustrationsSuccessCardLinked}
        title="Your card is linked"
        description="From tomorrow on you can pay with your phone."
        accessibilityLabelClose="Close"
        onClose={() => undefined}
        buttons={
          <View style={styles.example}>
            <Button.Primary title="Continue" inverted={props.mode !== 'secondary'} />
          </View>
        }
        {...props}
      />
    </View>
  );
}

export const CTAViewPrimary = () => <Page />;
export const CTAViewSecondary = () => <Page mode="secondary" />;

export function CTAModalFullScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const [isVisible, setIsVisible] = useState(false);
  // Used for the close button and for the back button, so both ways out leave the same state
  // behind.
  const close = () => setIsVisible(false);
  return (
    <View style={styles.example}>
      <Button.Secondary title="Show a full page" onPress={() => setIsVisible(true)} />
      <CTAModal
        visible={isVisible}
        mode="secondary"
        illustration="NoInternet"
        title="Nothing found"
        description="There is no product with this barcode."
        accessibilityLabelClose="Close"
        onClose={close}
        onBackButtonPress={close}
      />
    </View>
  );
}

/** The second waits until the first has gone. */
export function ModalsInAQueue() {
  const { styles } = useThemedStyles(themedStyles);
  // The names of the modals that are asked to be visible. One press puts in both, and isVisible
  // turns true for both in the same render; nothing here holds the second back, so the waiting is
  // left to Modal.
  const [visible, setVisible] = useState<readonly string[]>([]);
  return (
    <View style={styles.example}>
      <Button.Secondary title="Show two modals" onPress={() => setVisible(['first', 'second'])} />
      {['first', 'second'].map((name) => {
        // Takes out its own name and leaves the other: closing the first turns ['first', 'second']
        // into ['second'], and closing the second then leaves an empty list. It filters the latest
        // list instead of the one seen at render, so two closings in quick succession don't undo
        // each other.
        const close = () => setVisible((names) => names.filter((other) => other !== name));
        return (
          <Modal
            key={name}
            animationIn="fade"
            isVisible={visible.includes(name)}
            accessibilityLabel={`The ${name} modal`}
            onBackdropPress={close}
            onBackButtonPress={close}
          >
            <View style={styles.card}>
              <Text.Header5>The {name} modal</Text.Header5>
              <Button.Primary title={`Close the ${name}`} onPress={close} />
            </View>
          </Modal>
        );
      })}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  example: { padding: spacing.m },
  page: { height: 640 },
  card: {
    gap: spacing.m,
    margin: spacing.l,
    padding: spacing.l,
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
  },
}));
