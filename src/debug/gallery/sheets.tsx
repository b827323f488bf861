/*
 * Opens sheets in the ways a screen can. Most examples describe a sheet as a request and leave it
 * to Opener, which passes it to the shared sheet actions on a press; their content closes itself
 * through closeBottomSheet from the same hook. The last two work differently: they place a sheet
 * in their own view and control it by a ref or by a boolean. Nothing that is entered or chosen in
 * a sheet is kept.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { object, string } from 'yup';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Button } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { CTAView } from '@/ui/modals/CTAView';
import { BottomSheet, type BottomSheetHandle } from '@/ui/sheets/BottomSheet';
import { BottomSheetHeader } from '@/ui/sheets/BottomSheetHeader';
import type { BottomSheetRequest } from '@/ui/sheets/bottomSheetContexts';
import { InfoBottomSheet } from '@/ui/sheets/InfoBottomSheet';
import { InputNameBottomSheet } from '@/ui/sheets/InputNameBottomSheet';
import { StandingSheet } from '@/ui/sheets/StandingSheet';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { Text } from '@/ui/text/Text';

/**
 * Filler of any length. The index can be the key because the rows are never reordered or removed.
 */
const rows = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <ListItem key={index} bottomDivider onPress={() => undefined}>
      <ListItem.Content>
        <ListItem.Title>Store {index + 1}</ListItem.Title>
      </ListItem.Content>
    </ListItem>
  ));

/**
 * Takes the title off for the button and passes the rest on untouched, so any field of a request
 * can be given as a prop. The request is sent on the press, with the props of the latest render.
 */
function Opener({ title, ...request }: BottomSheetRequest & { title: string }) {
  const { styles } = useThemedStyles(themedStyles);
  const { showBottomSheet } = useBottomSheetActions();
  return (
    <View style={styles.example}>
      <Button.Secondary title={title} onPress={() => showBottomSheet(request)} />
    </View>
  );
}

/**
 * The entries close the sheet and do nothing else. The three cover a plain, a disabled and a
 * destructive entry.
 */
export function BottomSheetMenu() {
  const { closeBottomSheet } = useBottomSheetActions();
  return (
    <Opener
      title="Open a menu"
      menuItems={[
        { title: 'Rename list', icon: 'FunctionalEdit', onPress: closeBottomSheet },
        { title: 'Share list', icon: 'FunctionalShare', disabled: true, onPress: closeBottomSheet },
        {
          title: 'Delete list',
          icon: 'FunctionalTrash',
          destructive: true,
          onPress: closeBottomSheet,
        },
      ]}
    />
  );
}

export function ShortContent() {
  const { styles } = useThemedStyles(themedStyles);
  const { closeBottomSheet } = useBottomSheetActions();
  return (
    <Opener
      title="Open a short sheet"
      component={
        <View style={styles.example}>
          <BottomSheetHeader
            title="Opening hours"
            subtitle="Harvel Brussels"
            onClose={closeBottomSheet}
          />
          <Text.Body>Monday to Saturday from 8:00 to 20:00, on Friday until 21:00.</Text.Body>
        </View>
      }
    />
  );
}

export const LongContent = () => <Opener title="Open a long sheet" component={rows(40)} />;

/**
 * Two rows would need little room, so the height seen here comes from switching off the adjustment
 * to the content and not from the content itself.
 */
export const AsHighAsPossible = () => (
  <Opener title="Open a high sheet" component={rows(2)} props={{ adjustToContentHeight: false }} />
);

/**
 * The sheet takes the full height from Metrics and can't be dragged, so the view's own onClose is
 * the way back that this example provides. FooterComponent is given as undefined on purpose of the
 * request: unlike a missing key, it replaces an earlier value when objects are spread.
 */
export function FullScreen() {
  const { closeBottomSheet } = useBottomSheetActions();
  return (
    <Opener
      title="Open a full screen"
      component={<CTAView title="Sign in first" mode="secondary" onClose={closeBottomSheet} />}
      props={{
        adjustToContentHeight: false,
        modalHeight: Metrics.height,
        draggable: false,
        FooterComponent: undefined,
      }}
    />
  );
}

/**
 * With dragging and closing by a tap outside both off, the button is the exit this example offers.
 * It must keep calling closeBottomSheet, or the warning would stay up.
 */
export function WithoutDragging() {
  const { closeBottomSheet } = useBottomSheetActions();
  return (
    <Opener
      title="Open a warning"
      props={{ draggable: false, closeOnOverlayTap: false }}
      component={
        <InfoBottomSheet
          title="The shop is closed"
          description="Choose another moment to collect your order."
          buttons={<Button.Primary title="Choose a moment" onPress={closeBottomSheet} />}
        />
      }
    />
  );
}

/**
 * "Ab" has 2 characters and gets the message about the minimum, "Bio" has 3 and passes. The upper
 * bound of 30 isn't part of the schema but is given to the sheet as maxLength.
 */
const nameSchema = object({
  name: string().required('Enter a name').min(3, 'Enter at least 3 characters'),
});

/**
 * Submitting and closing have the same handler: the sheet goes away and the name isn't stored.
 */
export function InputNameBottomSheets() {
  const { closeBottomSheet } = useBottomSheetActions();
  return (
    <Opener
      title="Make a list"
      component={
        <InputNameBottomSheet
          title="New list"
          buttonTitle="Make the list"
          iconSource="FunctionalEdit"
          inputPlaceholder="Party, holiday…"
          maxLength={30}
          validationSchema={nameSchema}
          accessibilityErrorTitle="The list needs a name"
          onClose={closeBottomSheet}
          onSubmit={closeBottomSheet}
        />
      }
    />
  );
}

/**
 * Calls showInfoBottomSheet with plain texts, where WithoutDragging builds the InfoBottomSheet
 * itself to add a button. That is a different action from the one in Opener, hence the separate
 * button.
 */
export function InfoBottomSheets() {
  const { styles } = useThemedStyles(themedStyles);
  const { showInfoBottomSheet } = useBottomSheetActions();
  return (
    <View style={styles.example}>
      <Button.Secondary
        title="Explain the eco-score"
        onPress={() =>
          showInfoBottomSheet({
            title: 'Eco-score',
            description: 'The score tells how much a product weighs on the environment.',
          })
        }
      />
    </View>
  );
}

/**
 * The provider wraps the whole example, so the hooks inside WithoutDragging run under the other
 * theme.
 */
export const InAnotherBrand = () => (
  <ThemeProvider theme="terravi">
    <WithoutDragging />
  </ThemeProvider>
);

/**
 * Goes from one sheet to the next in three steps: the menu entry asks the first to close, a
 * callback waits until it has closed, and only then is the second requested.
 */
export function OneAfterTheOther() {
  const { styles } = useThemedStyles(themedStyles);
  const { showBottomSheet, closeBottomSheet, onBottomSheetClosed } = useBottomSheetActions();
  const showSecond = () => {
    closeBottomSheet();
    // Requesting the second sheet directly after the call above would do so while the first may
    // still be on its way out. The entry of the second sheet has no onPress.
    onBottomSheetClosed(() => showBottomSheet({ menuItems: [{ title: 'The second sheet' }] }));
  };
  return (
    <View style={styles.example}>
      <Button.Secondary
        title="Open two in a row"
        onPress={() =>
          showBottomSheet({ menuItems: [{ title: 'Go to the second sheet', onPress: showSecond }] })
        }
      />
    </View>
  );
}

/** As over a map: what lies behind stays usable. */
export function WithSnapPoint() {
  const { styles } = useThemedStyles(themedStyles);
  // Null until the sheet is mounted, hence the optional call on the press. This sheet is opened
  // through its handle and doesn't pass through the shared actions.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <View style={[styles.example, styles.map]}>
      <Button.Secondary title="Open over the map" onPress={() => sheet.current?.open()} />
      <BottomSheet ref={sheet} snapPoint={120} withOverlay={false}>
        {rows(4)}
      </BottomSheet>
    </View>
  );
}

/** Part of a screen's first drawing: it doesn't slide in. */
export function StandingQuestion() {
  const { styles } = useThemedStyles(themedStyles);
  // The sheet has no handle: this flag alone opens and closes it, and the button inside sets it
  // back to false.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.example, styles.map]}>
      <Button.Secondary title="Ask" onPress={() => setIsOpen(true)} />
      <StandingSheet isOpen={isOpen}>
        <View style={styles.example}>
          <Text.Header4>Shall we go on?</Text.Header4>
          <Button.Primary title="Go on" onPress={() => setIsOpen(false)} />
        </View>
      </StandingSheet>
    </View>
  );
}

/**
 * The map style gives the sheets in a view a surface to stand on, and its hidden overflow cuts off
 * what is drawn past the edges.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  example: { padding: spacing.m },
  map: { height: 400, overflow: 'hidden', backgroundColor: colors.colorNeutral200 },
}));
