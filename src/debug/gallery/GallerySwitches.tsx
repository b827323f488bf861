/*
 * Draws the board on which the settings of the gallery are changed: rows of chips for a choice out
 * of several values, and switches for what is on or off. It holds no state. The current values
 * come in with `address`, each press goes out through `onChange`, and a chip or switch shows its
 * new position once the changed address has come back in.
 */
import { View } from 'react-native';
import { brandThemes } from '@/theme/colorSets';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Pressable } from '@/ui/buttons/Pressable';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { GalleryAddress } from './galleryAddress';

type GallerySwitchesProps = {
  address: GalleryAddress;
  /**
   * A change carries just the field that was touched, such as `{ fontScale: 1.3 }`, so the
   * receiver has to merge it with the rest of the address.
   */
  onChange: (change: Partial<GalleryAddress>) => void;
};

/**
 * `as const` keeps the keys as literal types. Without it they would be plain strings, and
 * `address[key]` could no longer be typed as the boolean that the switch needs.
 */
const SWITCHES = [
  ['dark', 'Dark'],
  ['reducedMotion', 'Reduced motion'],
  ['screenReader', 'Screen reader'],
] as const;

export function GallerySwitches({ address, onChange }: GallerySwitchesProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The brands are the keys of `brandThemes`, so a theme added there gets its chip by itself. Font
  // scales and languages are written out here and have to be extended by hand.
  return (
    <View style={styles.board}>
      <Choice
        name="Brand"
        values={Object.keys(brandThemes)}
        value={address.theme}
        onChange={(theme) => onChange({ theme })}
      />
      <Choice
        name="Font scale"
        values={[0.85, 1, 1.3, 1.5, 1.6, 2]}
        value={address.fontScale}
        onChange={(fontScale) => onChange({ fontScale })}
      />
      <Choice
        name="Language"
        values={['nl', 'fr', 'en']}
        value={address.language}
        onChange={(language) => onChange({ language })}
      />
      {SWITCHES.map(([key, title]) => (
        <ListItem key={key} containerStyle={styles.switch}>
          <ListItem.Content>
            <ListItem.Title>{title}</ListItem.Title>
          </ListItem.Content>
          <ListItem.Switch
            value={address[key]}
            onValueChange={(isOn) => onChange({ [key]: isOn })}
          />
        </ListItem>
      ))}
    </View>
  );
}

type ChoiceProps<Value> = {
  name: string;
  values: Value[];
  value: Value;
  onChange: (value: Value) => void;
};

/**
 * `Value` is limited to strings and numbers because each candidate is used as React key and as
 * visible text too. The values in a row must therefore differ from one another.
 */
function Choice<Value extends string | number>({
  name,
  values,
  value,
  onChange,
}: ChoiceProps<Value>) {
  const { styles } = useThemedStyles(themedStyles);
  // The comparison is strict: a font scale of `'1'` would not select the chip of `1`, and a value
  // outside the row, such as 1.2, leaves all chips unselected.
  return (
    <View {...accessibilityProps({ accessibilityLabel: name })} style={styles.choice}>
      <Text.Subtext>{name}</Text.Subtext>
      {values.map((candidate) => (
        <Pressable
          key={candidate}
          accessibilityRole="button"
          accessibilityState={{ selected: candidate === value }}
          onPress={() => onChange(candidate)}
          style={[styles.chip, candidate === value && styles.chosenChip]}
        >
          <Text.Subtext medium style={candidate === value && styles.chosenText}>
            {candidate}
          </Text.Subtext>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * `chosenChip` stands after `chip` in the style array, so its background wins. It belongs with
 * `chosenText`: one without the other would lose the contrast between text and chip.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  board: {
    gap: spacing.m,
    paddingVertical: spacing.m,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  switch: { paddingVertical: 0 },
  choice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.m,
  },
  chip: {
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: borderRadius.max,
    backgroundColor: colors.colorNeutral100,
  },
  chosenChip: { backgroundColor: colors.colorNeutral800 },
  chosenText: { color: colors.colorNeutral000 },
}));
