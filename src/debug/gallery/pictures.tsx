/*
 * Lays out the app's illustrations, animations and pictures with their names underneath.
 * Illustrations and pictures are listed from what their modules export, so a new entry shows up
 * here without a change to this code. The animations are listed by hand, because each is paired
 * with a still picture.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Illustration } from '@/theme/illustrations/Illustration';
import { IllustrationSource } from '@/theme/illustrations/illustrationSource';
import * as pictures from '@/theme/illustrations/pictures';
import { RiveAnimation } from '@/theme/illustrations/RiveAnimation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Image } from '@/ui/media/Image';
import { Text } from '@/ui/text/Text';
import { breakable } from './breakable';

function Grid({ children }: { children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return <View style={styles.grid}>{children}</View>;
}

/**
 * Takes half the width of the Grid around it, so the pictures stand two to a row. The name goes
 * through breakable first, unlike in Named, which has the full width for it.
 */
function Cell({ name, children }: { name: string; children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.cell}>
      {children}
      <Text.Label>{breakable(name)}</Text.Label>
    </View>
  );
}

function Named({ name, children }: { name: string; children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.named}>
      {children}
      <Text.Label>{name}</Text.Label>
    </View>
  );
}

/**
 * Returns an array without a wrapper, so the name is also needed as a key.
 */
export const Illustrations = () =>
  Object.entries(IllustrationSource).map(([name, source]) => (
    <Named key={name} name={name}>
      <Illustration source={source} />
    </Named>
  ));

/** Each with its still picture: switch on "reduced motion" to see it. */
const ANIMATIONS = {
  ingredients_to_pekto_basket: pictures.illustrationsSuccessIngredientsToBasket,
  ingredients_to_dkm_basket: pictures.illustrationsSuccessIngredientsToDkmList,
  transversal_to_dkm_list: pictures.illustrationsSuccessIngredientsToDkmList,
};

/**
 * The key of each entry is passed as the animation's source, so renaming one asks for another
 * animation and not just for another caption. Two entries share a still picture; the names keep
 * their keys apart.
 */
export const Animations = () =>
  Object.entries(ANIMATIONS).map(([name, still]) => (
    <Named key={name} name={name}>
      <RiveAnimation source={name} size={300} imageFallback={still} />
    </Named>
  ));

/**
 * Walks over the whole namespace of the pictures module, so whatever that module exports ends up
 * as the source of an Image. For names that don't start with imageMiscFrame the second style is
 * false, which React Native skips.
 */
export function Images() {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <Grid>
      {Object.entries(pictures).map(([name, picture]) => (
        <Cell key={name} name={name}>
          <Image
            source={picture}
            resizeMode="contain"
            style={[styles.image, name.startsWith('imageMiscFrame') && styles.camera]}
          />
        </Cell>
      ))}
    </Grid>
  );
}

/**
 * Declared last but read only during rendering, when the module has finished loading.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  named: { alignItems: 'center', gap: spacing.s, paddingBottom: spacing.m },
  image: { width: '100%', height: 120 },
  /** The scanner's frame is white: it lies over what the camera sees. */
  camera: { backgroundColor: colors.colorNeutral500 },
  cell: { width: '50%', gap: spacing.xs, padding: spacing.s, overflow: 'hidden' },
}));
