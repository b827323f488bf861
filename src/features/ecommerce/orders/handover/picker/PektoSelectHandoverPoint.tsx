/*
 * Shows the chosen handover point with its address as a row that can be pressed to choose another.
 * The name and id come from the caller, while the address lines are looked up by the id. When home
 * delivery is selected, the row turns into the unselected half of a choice: no name, no address,
 * and an invitation to search.
 */
import { PlaceTypeId, StoreTypeV3 as StoreType } from '@/api/schema/enums';
import { asAnswer } from '@/app/cache/answer';
import { makeTestID } from '@/app/testing/testId';
import { toTitleCase } from '@/app/text/casing';
import { getStoreLogoIcon, usePlaceDetailByBranchId } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import { PektoSelectHandoverPointLoader } from './PektoSelectHandoverPointLoader';
import { SectionLabel } from './SectionLabel';

type PektoSelectHandoverPointProps = {
  onPress: () => void;
  headerTitle?: string;
  /** Of the point. */
  id?: string | null;
  /**
   * Decides whether a point counts as chosen; without it the row says that there is none, even if
   * there is an id.
   */
  name?: string | null;
  /** There is a choice: the point or an address. */
  isHomeDeliverySelectable: boolean;
  /**
   * Takes precedence over the id and the name, which are then left out of the row.
   */
  isHomeDeliverySelected: boolean;
  isLoading: boolean;
};

/** The point where the groceries wait, and the way to another one. The row is one control. */
export function PektoSelectHandoverPoint({
  onPress,
  headerTitle,
  id,
  name,
  isHomeDeliverySelectable,
  isHomeDeliverySelected,
  isLoading,
}: PektoSelectHandoverPointProps) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  // While something is brought home, the id is that of the point it comes from.
  const pointId = isHomeDeliverySelected ? undefined : id;
  // The lookup gives just the address lines. Its loading flag is renamed because the caller has
  // one of its own, and either of them keeps the loader on.
  const { place, isLoading: isPlaceLoading } = usePlaceDetailByBranchId({
    branchId: asAnswer(pointId),
    placeTypeId: PlaceTypeId.CollectionPoint,
  });
  // An empty name counts as no point. Because this holds the check on the name, the assertion
  // below is sound.
  const isChosen = !isHomeDeliverySelected && Boolean(name);
  const title = isChosen
    ? toTitleCase(name!)
    : t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.NoHandoverPoint.Title');
  // Drops lines that are null, undefined or empty: "Main street 1" with an empty second line
  // leaves one entry, so no blank subtitle is drawn and the spoken label has no loose comma.
  const lines = isHomeDeliverySelected
    ? []
    : [place?.address?.line1, place?.address?.line2].flatMap((line) => line || []);
  return (
    <>
      <SectionLabel>
        {headerTitle ?? t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.Title')}
      </SectionLabel>
      {isLoading || isPlaceLoading ? (
        <PektoSelectHandoverPointLoader />
      ) : (
        <ListItem
          topDivider
          bottomDivider
          onPress={onPress}
          accessibilityRole="button"
          accessibilityLabel={lines.length > 0 ? `${title}. ${lines.join(', ')}` : title}
          accessibilityHint={t('accessibility:Shops.Pekto.ChangeHandoverPoint.AccessibilityHint')}
          testID={makeTestID('changeHandoverPointButton')}
        >
          {isHomeDeliverySelectable ? (
            <RadioButton checked={!isHomeDeliverySelected} />
          ) : (
            <ListItem.Icon
              source={getStoreLogoIcon(StoreType.Pikwell, 'freeform')}
              color={theme.colors.colorPrimary500}
              size={theme.metrics.gridSize * 4}
            />
          )}
          <ListItem.Content>
            <ListItem.Title>{title}</ListItem.Title>
            {lines.map((line) => (
              <ListItem.Subtitle key={line} numberOfLines={accessibleNumberOfLines(1)}>
                {toTitleCase(line)}
              </ListItem.Subtitle>
            ))}
            {!isChosen && (
              <ListItem.Subtitle>
                {t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.NoHandoverPoint.Subtitle')}
              </ListItem.Subtitle>
            )}
          </ListItem.Content>
          <Text.Body medium style={styles.change}>
            {pointId
              ? t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.Change')
              : t('pekto:HandoverWindows.TimeSlots.SelectHandoverPoint.NoHandoverPoint.Search')}
          </Text.Body>
        </ListItem>
      )}
    </>
  );
}

/**
 * The colour depends on the dark theme too, so it is worked out here and not taken straight from
 * the palette.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }, isDark) => ({
  change: { alignSelf: 'center', color: getReadablePrimary(colors, isDark) },
}));
