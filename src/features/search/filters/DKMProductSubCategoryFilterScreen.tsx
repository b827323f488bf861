/*
 * Shows the values of one facet as radio rows and writes the choice to the shared filter context
 * at once. The facet comes from the route, while the current choice comes from the context, so a
 * press shows in the rows without new params. The rest of the params describe the search whose
 * results the button at the bottom offers.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { getFacetName, getFacetTitle, isChosen } from './facets';
import { ShowResultsButton } from './ShowResultsButton';
import { usePendingSearch } from './usePendingSearch';
import { useProductFilterContext } from './useProductFilterContext';

type FilterRoute = RouteProp<RouteParameters, 'DKM_PRODUCT_SUBCATEGORY_FILTER_SCREEN'>;

/** The values of one facet, of which the customer chooses one. They stay the same while the screen is open. */
export function DKMProductSubCategoryFilterScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // What remains after taking out the facet is the search term and whether the search is within
  // the actions, just what usePendingSearch needs.
  const { selectedFacet, ...subject } = useRoute<FilterRoute>().params;
  const { type, children } = selectedFacet;
  const { filter, changeFilter } = useProductFilterContext();
  const search = usePendingSearch(subject);
  // A list, although this screen puts at most one value in it.
  const chosen = filter[type];

  // Covers both a facet that was never chosen and one with an empty list; either way there is
  // nothing to reset.
  const isUnset = !chosen?.length;
  // The filter has to be among the dependencies: the reset copies it, and with an old copy it
  // would bring back choices made before.
  useNavHeader(
    useMemo(
      () => ({
        title: t(getFacetTitle(type)),
        navButtons: [
          {
            label: t('dkm:Stores.Assortment.Search.Filter.NavButton.Reset'),
            disabled: isUnset,
            // Clears this facet alone; the switches and the other facets keep their values.
            action: () => changeFilter({ filter: { ...filter, [type]: undefined } }),
          },
        ],
      }),
      [changeFilter, filter, isUnset, t, type],
    ),
  );
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.rows} contentContainerStyle={COLUMN}>
        {children.map((child) => {
          const name = getFacetName(selectedFacet, child);
          // Decides the radio button, the weight of the text and what a screen reader hears. A
          // press replaces the list with this one value, so the former choice goes, and pressing
          // the chosen row again leaves it chosen. Only the reset empties the facet from here.
          const isSelected = isChosen(chosen, child.value);
          return (
            <ListItem
              key={child.value}
              bottomDivider
              accessibilityRole="radio"
              accessibilityLabel={name}
              accessibilityState={{ checked: isSelected }}
              onPress={() => changeFilter({ filter: { ...filter, [type]: [child.value] } })}
              containerStyle={styles.row}
            >
              <ListItem.Content>
                <Text.Body medium={isSelected}>{`${name} (${child.count ?? 0})`}</Text.Body>
              </ListItem.Content>
              <RadioButton checked={isSelected} />
            </ListItem>
          );
        })}
      </ScrollView>
      <ShowResultsButton search={search} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  rows: { flex: 1 },
  row: { alignItems: 'center' },
}));
