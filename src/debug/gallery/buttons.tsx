/*
 * Shows the buttons in their states. The four families of text buttons share `States`, which draws
 * the same six examples for whichever component it is given, so that they can be compared one to
 * one. The round and small buttons take other props and have rows of their own. Only the favourite
 * button reacts to a press with a change.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionIconButton } from '@/ui/buttons/ActionIconButton';
import { ActionInfoButton } from '@/ui/buttons/ActionInfoButton';
import { Button, DestructivePrimaryButton, type ButtonProps } from '@/ui/buttons/Button';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { FavoriteButton } from '@/ui/buttons/FavoriteButton';

/**
 * `Variant` is the component itself and not an element, so that it can be drawn repeatedly with
 * other props. The capital is needed: JSX takes a lower-case name for a built-in element.
 */
function States({ Variant }: { Variant: (props: ButtonProps) => React.ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <View style={styles.list}>
        <Variant title="Add to basket" />
        <Variant title="Add to basket" iconSource="FunctionalPlus" />
        <Variant title="Next" iconSource="FunctionalChevronRight" iconRight />
        <Variant title="Add to basket" loading />
        <Variant title="Add to basket" iconSource="FunctionalPlus" disabled />
      </View>
      <View style={[styles.list, styles.coloured]}>
        <Variant title="On a coloured background" inverted iconSource="FunctionalPlus" />
      </View>
    </>
  );
}

/**
 * A state added to `States` shows up in all four of these; a variant that can't take `ButtonProps`
 * is refused by the compiler.
 */
export const PrimaryButtons = () => <States Variant={Button.Primary} />;
export const SecondaryButtons = () => <States Variant={Button.Secondary} />;
export const TertiaryButtons = () => <States Variant={Button.Tertiary} />;
export const DestructiveButtons = () => <States Variant={DestructivePrimaryButton} />;

export function ActionIconButtons() {
  const { styles } = useThemedStyles(themedStyles);
  // The first two give no icon and no size and so show the defaults of the component; the third
  // sets both.
  return (
    <View style={styles.row}>
      <ActionIconButton accessibilityLabel="Add" />
      <ActionIconButton accessibilityLabel="Loading" loading />
      <ActionIconButton
        accessibilityLabel="Remove"
        iconSource="FunctionalMin"
        buttonSize={32}
        disabled
      />
    </View>
  );
}

export function ActionInfoButtons() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      <ActionInfoButton title="More" />
      <ActionInfoButton title="More" disabled />
    </View>
  );
}

export function FavoriteButtonAndCloseButton() {
  const { styles } = useThemedStyles(themedStyles);
  const [isFavorite, setIsFavorite] = useState(false);
  // The label says what a press will do and not what the state is, so it has to change together
  // with `isFavorite`. The close button does nothing when pressed, which keeps it in view.
  return (
    <View style={styles.row}>
      <FavoriteButton
        isFavorite={isFavorite}
        accessibilityLabel={isFavorite ? 'Remove from favourites' : 'Add to favourites'}
        onPress={() => setIsFavorite(!isFavorite)}
      />
      <CloseButton accessibilityLabel="Close" onClose={() => undefined} />
    </View>
  );
}

/**
 * `coloured` is laid over `list` and adds only the background, so inverted buttons keep the same
 * spacing as the others.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  list: { gap: spacing.sm, padding: spacing.m },
  coloured: { backgroundColor: colors.colorPrimary500 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.m,
    padding: spacing.m,
  },
}));
