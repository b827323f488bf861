/*
 * Draws the row or card that leads to one shopping list, entirely from the summary handed to it.
 * The counts in that summary decide between two looks: a strip of product pictures for a brand's
 * list with open items, and a line of words in the other cases. The small functions after the
 * component pick icon and wording from the same summary; nothing is fetched or kept here. Being
 * memoised, it is skipped while its parent hands over the same summary object and the same press
 * handler.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { ListSubTypeV2 } from '@/api/schema/enums';
import { MAX_NUMBER_OF_PREVIEW_IMAGES } from '@/app/configuration/appConstants';
import { makeTestID } from '@/app/testing/testId';
import type { Translate } from '@/i18n/engine';
import { useTranslation } from '@/i18n/useTranslation';
import { cardBorderStyles } from '@/theme/cardBorderStyles';
import { Icon } from '@/theme/icons/Icon';
import type { IconSource } from '@/theme/icons/iconSource';
import { Metrics } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { PreviewItems } from '@/ui/products/PreviewItems';
import { getListTitle } from '../domain/getListTitle';
import type { ShoppingListSummary } from '../domain/listTypes';

type ShoppingListPreviewProps = {
  shoppingList: ShoppingListSummary;
  onPress: () => void;
  /** On a home screen rather than in a list. */
  isCard?: boolean;
};

/** Pictures on the way to a list, of which there are no more. */
const MOST_PICTURES = 5;
/** The last place says how many more there are. */
const PLACES = MAX_NUMBER_OF_PREVIEW_IMAGES + 1;
/**
 * Worked out once, when the module loads, so a later change of width doesn't reach it. Were the
 * screen 360 wide, the grid 8 and the places 6, a picture would get (360 - 96) / 6 = 44. A card
 * doesn't use this size.
 */
const PICTURE_SIZE = (Metrics.width - 12 * Metrics.gridSize) / PLACES;

/** The way to a list, with what is left on it. */
export const ShoppingListPreview = memo(function ShoppingListPreview({
  shoppingList: list,
  onPress,
  isCard = false,
}: ShoppingListPreviewProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { t } = useTranslation();
  const { accessibleNumberOfLines } = useAccessibilityHelpers();
  const title = getListTitle(list, t);
  // Needed even when pictures take the place of the words, because a screen reader still gets it
  // as the value of the row.
  const status = describeStatus(list, t);
  // A missing count is taken as nothing open, which agrees with describeStatus, where null leads
  // to the same words as 0.
  const openItems = list.totalUncheckedItems ?? 0;
  // An empty list has nothing open either, hence the look at the total: 4 items with 0 open get
  // the check mark, 0 items with 0 open don't.
  const isDone = Boolean(list.totalItems) && openItems === 0;
  // A brand's list with 7 open items shows the strip. Once they are ticked off it falls back to
  // words with the check mark, and a list of no brand stays with words however many are open.
  const hasPictures = isOfBrand(list) && openItems > 0;
  return (
    <ListItem
      bottomDivider={!isCard}
      onPress={onPress}
      testID={makeTestID('shoppingListPreview')}
      accessibilityLabel={title}
      accessibilityValue={{ text: status }}
      containerStyle={isCard && styles.card}
    >
      <ListItem.Content>
        <View style={styles.top}>
          <ListItem.Icon
            source={getListIcon(list)}
            color={theme.colors.colorNeutral800}
            style={styles.icon}
          />
          <View style={styles.texts}>
            <View style={styles.titleLine}>
              <ListItem.Title
                numberOfLines={accessibleNumberOfLines(1)}
                testID={makeTestID(`shoppingListTitle${list.id}`)}
                style={styles.title}
              >
                {title}
              </ListItem.Title>
              {list.isShared && (
                <Icon
                  source="FunctionalShareUserActive"
                  color={theme.colors.colorNeutral999}
                  badgeValue={list.membersCount}
                />
              )}
              {isCard && <ListItem.Chevron />}
            </View>
            {!hasPictures && (
              <View style={styles.statusLine}>
                {isDone && (
                  <ListItem.Icon
                    source="FunctionalCheck"
                    color={theme.colors.colorNeutral500}
                    size={2.5 * theme.metrics.gridSize}
                    style={styles.icon}
                  />
                )}
                <ListItem.Subtitle
                  testID={makeTestID(`shoppingListSubtitle${list.id}`)}
                  style={styles.status}
                >
                  {status}
                </ListItem.Subtitle>
              </View>
            )}
          </View>
        </View>
        {hasPictures && (
          <PreviewItems
            images={list.thumbnails?.slice(0, MOST_PICTURES)}
            itemCount={openItems}
            maxItems={PLACES}
            imageSize={isCard ? undefined : PICTURE_SIZE}
            containerStyle={isCard ? styles.cardStrip : styles.strip}
          />
        )}
      </ListItem.Content>
      {!isCard && <ListItem.Chevron />}
    </ListItem>
  );
});

/**
 * A further brand has to be added here for its pictures and in getListIcon for its sign; the two
 * don't know of each other.
 */
const isOfBrand = ({ subType }: ShoppingListSummary) =>
  subType === ListSubTypeV2.Dkm || subType === ListSubTypeV2.Rilo;

function getListIcon({ subType }: ShoppingListSummary): IconSource {
  if (subType === ListSubTypeV2.Dkm) return 'ShopHarvel';
  if (subType === ListSubTypeV2.Rilo) return 'ShopRilo';
  return 'MainNavListsActive';
}

/**
 * The order of the checks matters, since an empty list has no open items either and would
 * otherwise be called finished. A total of 0 gives the words for none, 4 with 0 open the words for
 * all done, and 4 with 3 open the text with the count 3.
 */
function describeStatus({ totalItems, totalUncheckedItems }: ShoppingListSummary, t: Translate) {
  if (!totalItems) return t('ShoppingLists.Overview.MenuCardSubtitle.None');
  if (!totalUncheckedItems) return t('ShoppingLists.Overview.MenuCardSubtitle.All');
  return t('ShoppingLists.Overview.MenuCardValue', { count: totalUncheckedItems });
}

const themedStyles = ThemedStyleSheet.create((theme) => ({
  card: cardBorderStyles(theme),
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: theme.spacing.s },
  icon: { alignSelf: 'flex-start' },
  texts: { flex: 1 },
  titleLine: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.m },
  title: { flex: 1, minWidth: 0 },
  statusLine: { flexDirection: 'row', gap: theme.spacing.xs },
  status: { flexShrink: 1 },
  strip: { marginTop: theme.spacing.s },
  cardStrip: { marginTop: theme.spacing.m },
}));
