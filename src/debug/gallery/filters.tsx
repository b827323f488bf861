/*
 * Shows the controls for narrowing down a list: the strip of shops, the rows of a filter screen
 * and the banner below it. Only the shop strips hold state; the rows and banners are fixed sets of
 * props that put the normal, empty, loading and disabled forms side by side.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { noop } from '@/app/helpers/functions';
import { baseTheme } from '@/theme/colorSets';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { dkmColors, pektoColors, riloColors } from '@/theme/palettes';
import { FilterListItem } from '@/ui/filters/FilterListItem';
import { SearchFilterBottomBanner } from '@/ui/filters/SearchFilterBottomBanner';
import { ShopSelector, type ShopOption } from '@/ui/filters/ShopSelector';

const inColor = (borderColor: string) => ({ borderColor });

/**
 * Built once from fixed palettes, so these border colours stay the same when the gallery changes
 * theme. The order matters, since a shop is selected by its index here.
 */
const SHOPS: ShopOption[] = [
  {
    label: 'All partners',
    activeStyle: inColor(baseTheme.colorPrimary500),
    activeTitleStyle: { color: baseTheme.colorPrimary500 },
  },
  { label: 'Harvel', icon: 'LogoBadgedHarvel', activeStyle: inColor(dkmColors.colorPrimary500) },
  { label: 'Pikwell', icon: 'LogoBadgedPekto', activeStyle: inColor(pektoColors.colorPrimary500) },
  { label: 'Rilo', icon: 'LogoBadgedRilo', activeStyle: inColor(riloColors.colorPrimary500) },
];

export function ShopSelectors() {
  const { styles } = useThemedStyles(themedStyles);
  // Index 1 is the second option, so the upper strip starts on a single shop and not on 'All
  // partners'.
  const [selectedIndex, setSelectedIndex] = useState(1);
  // The lower strip gets -1, which is no option's index, so it has no selection of its own. Both
  // strips share one setter: a choice below moves the selection above, and the indexes agree
  // because the slice starts at 0.
  return (
    <View style={styles.strips}>
      <ShopSelector
        options={SHOPS}
        selectedIndex={selectedIndex}
        setSelectedIndex={setSelectedIndex}
      />
      <ShopSelector
        options={SHOPS.slice(0, 2)}
        selectedIndex={-1}
        setSelectedIndex={setSelectedIndex}
      />
    </View>
  );
}

export const FilterListItems = () => (
  <>
    <FilterListItem title="Category" subtitle="Vegetables, fruit" onPress={noop} />
    <FilterListItem title="Brand" subtitle="" onPress={noop} />
    <FilterListItem title="Allergens" disabled onPress={noop} />
  </>
);

export const SearchFilterBottomBanners = () => (
  <>
    <SearchFilterBottomBanner buttonLabel="Show 128 results" onButtonPressed={noop} />
    <SearchFilterBottomBanner buttonLabel="Show 12 results" isButtonLoading />
    <SearchFilterBottomBanner buttonLabel="No results" isButtonDisabled />
  </>
);

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  strips: { gap: spacing.m, paddingVertical: spacing.s },
}));
