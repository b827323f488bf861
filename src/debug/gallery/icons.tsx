/*
 * Shows the icon set, first as a grid that can be searched, then the wide drawings at their own
 * size, and last the extras that Icon can add. The first two draw from ALL, the list of names in
 * IconSource, so a new icon turns up in the grid without a change here. The search text is the
 * only state, and the visible names are worked out from it.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { IconSource } from '@/theme/icons/iconSource';
import { RawSvg } from '@/theme/icons/RawSvg';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Input } from '@/ui/text/Input';
import { Text } from '@/ui/text/Text';
import { breakable } from './breakable';

/**
 * Object.keys is typed as plain strings, so the cast gives the names back their own type.
 * IconSource serves here both as a value and as a type.
 */
const ALL = Object.keys(IconSource) as IconSource[];

export function AllIcons() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const [words, setWords] = useState('');
  // Spaces at the ends and capitals don't count: ' BOX ' becomes 'box' and finds FunctionalBox.
  // Empty text is part of every name, so all icons show at first. The memo spares a new search
  // when only the theme changes.
  const found = useMemo(
    () => ALL.filter((name) => name.toLowerCase().includes(words.trim().toLowerCase())),
    [words],
  );
  return (
    <>
      <Input
        accessibilityLabel="Find an icon"
        placeholder={`Find one of ${ALL.length} icons`}
        value={words}
        onChangeText={setWords}
        style={styles.search}
      />
      <View style={styles.grid}>
        {found.map((name) => (
          <View key={name} style={styles.cell}>
            <Icon source={name} size={32} color={theme.colors.colorNeutral800} />
            <Text.Label style={styles.name}>{breakable(name)}</Text.Label>
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * Chosen by the beginning of the name, with capitals as written, so a new icon with one of these
 * prefixes joins by itself.
 */
const WIDE = ALL.filter((name) => /^(ScoreEco|ScoreNutri|LogoFree|Misc|Home)/.test(name));

/** Scores, name marks and masks are wider than the square of an icon. */
export function RawSvgsAtTheirOwnSize() {
  const { styles, theme } = useThemedStyles(themedStyles);
  // No size is passed to RawSvg, unlike the 32 in the grid above, so each drawing keeps its own
  // measure.
  return (
    <View style={styles.row}>
      {WIDE.map((name) => (
        <View key={name} style={styles.wide}>
          <RawSvg source={name} color={theme.colors.colorNeutral800} />
          <Text.Label style={styles.name}>{breakable(name)}</Text.Label>
        </View>
      ))}
    </View>
  );
}

export function TilesAndBadges() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { colorPrimary100, colorPrimary600, colorNeutral800 } = theme.colors;
  // The first two tiles differ only in `rounded`. The badge of 12 goes past its limit of 9, while
  // the badge of 3 has no limit set. The spinner passes children in place of a source, and its
  // colour is set on the outer Icon, not on Icon.Svg.
  return (
    <View style={styles.row}>
      <Icon source="FunctionalBarcode" color={colorPrimary600} backgroundColor={colorPrimary100} />
      <Icon
        source="FunctionalBarcode"
        color={colorPrimary600}
        backgroundColor={colorPrimary100}
        rounded
      />
      <Icon source="FunctionalBox" color={colorNeutral800} badgeValue={3} />
      <Icon source="FunctionalBox" color={colorNeutral800} badgeValue={12} badgeValueLimit={9} />
      <Icon source="FunctionalBox" disabled />
      <Icon color={colorPrimary600}>
        <Icon.SpinnerAnimation>
          <Icon.Svg source="FunctionalLoading" />
        </Icon.SpinnerAnimation>
      </Icon>
    </View>
  );
}

/**
 * A quarter of the width for each cell puts four icons on a row. `wide` stops at the full width
 * and cuts off what is wider, so a large drawing cannot push the page sideways.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  search: { padding: spacing.m },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingBottom: spacing.m },
  cell: { width: '25%', alignItems: 'center', gap: spacing.xs, padding: spacing.s },
  name: { textAlign: 'center' },
  wide: { maxWidth: '100%', alignItems: 'center', gap: spacing.xs, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: spacing.l,
    padding: spacing.l,
  },
}));
