/*
 * Draws the block above the basket's products: a row with two buttons, one for the place and one
 * for the time slot, and under it a button that opens the product search. Place and slot are
 * worked out on render from the handover point and the delivery address, and both halves lead to
 * the same screen, told apart by a flag. While an order is being amended the row turns into a card
 * over a coloured band and can carry a message fed with the amendment deadline. The component
 * keeps no state of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { UniversalSearchState } from '@/features/search';
import { useTranslation } from '@/i18n/useTranslation';
import { Shadows } from '@/theme/shadows';
import { getPrimaryWords } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { StickyHeader } from '@/ui/headers/StickyHeader';
import { PektoBasketAmendableMessage } from '../../components/messages/PektoBasketAmendableMessage';
import type { PektoDeliveryAddress, PektoHandoverPoint } from '../../data/basketContext';
import { isHomeDeliveryService } from '../../domain/isHomeDeliveryService';
import { HandoverButton } from './HandoverButton';
import { formatTimeSlot, getHandoverPlace } from './handoverDetails';

type PektoBasketHeaderProps = {
  /**
   * Read while an order is being amended and hasNothingToConfirm is false; otherwise the message
   * isn't drawn and this value has no effect.
   */
  amendableUntil: string | null | undefined;
  /**
   * Feeds both halves: name and service type give the place, the time slot fields give the hours.
   * Null and undefined come to the same and leave both texts undefined.
   */
  handoverPoint: PektoHandoverPoint | null | undefined;
  /**
   * Counts for home delivery alone; for another service type getHandoverPlace doesn't look at it.
   */
  deliveryAddress: PektoDeliveryAddress | null | undefined;
  isAmendingOrder: boolean;
  /** The basket is empty, or nobody knows what is in it. */
  hasNothingToConfirm: boolean;
  /** No handover point is known yet. */
  isLoading: boolean;
};

/** Where and when the basket is handed over. It scrolls away, but for the button that adds products. */
export const PektoBasketHeader = memo(function PektoBasketHeader({
  amendableUntil,
  handoverPoint,
  deliveryAddress,
  isAmendingOrder,
  hasNothingToConfirm,
  isLoading,
}: PektoBasketHeaderProps) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const linkColor = getPrimaryWords(theme.colors, isDark);
  const navigation = useNavigation();
  // The name may be undefined, but icon and hint are set in both branches, so the left button can
  // use them without a check.
  const place = getHandoverPlace({ handoverPoint, deliveryAddress });
  // The unit is translated here and handed over, because formatTimeSlot is a plain function that
  // can't call hooks.
  const slot = formatTimeSlot(handoverPoint, t('Global.TimeUnit'));
  // False comes from the place button and true from the slot button, which lets one screen serve
  // both.
  const openWindows = (scrollToTimeSlots: boolean) =>
    navigation.navigate('PEKTO_SELECT_HANDOVER_WINDOW_SCREEN', { scrollToTimeSlots });

  // The sticky index counts children from zero, so 1 is the second View, the one with the add
  // button. Putting another child before it, or swapping the two, would make the wrong part stick.
  return (
    <StickyHeader stickyHeaderIndex={1}>
      <View style={isAmendingOrder ? styles.floating : styles.flat}>
        {isAmendingOrder && <View style={styles.band} />}
        <View style={isAmendingOrder && styles.card}>
          {isAmendingOrder && !hasNothingToConfirm && (
            <PektoBasketAmendableMessage
              amendableUntil={amendableUntil}
              isHomeDelivery={isHomeDeliveryService(handoverPoint?.serviceType)}
            />
          )}
          <View style={[styles.halves, isAmendingOrder ? styles.roomy : styles.underlined]}>
            <HandoverButton
              icon={place.icon}
              text={place.name}
              placeholder={t('pekto:Basket.HandoverPoint.Placeholder')}
              accessibilityHint={t(place.hint)}
              isLoading={isLoading}
              onPress={() => openWindows(false)}
            />
            <View style={styles.line} />
            <HandoverButton
              icon="FunctionalCalendar"
              text={slot}
              placeholder={t('pekto:Basket.HandoverWindow.Placeholder')}
              accessibilityHint={t(
                slot
                  ? 'accessibility:Shops.Pekto.Basket.SelectedHandoverWindow.AccessibilityHint'
                  : 'accessibility:Shops.Pekto.Basket.SelectHandoverWindow.AccessibilityHint',
              )}
              isLoading={isLoading}
              onPress={() => openWindows(true)}
            />
          </View>
        </View>
      </View>
      <View style={styles.adding}>
        <Button.Secondary
          title={t('pekto:Basket.SecondaryButton.AddProduct')}
          iconSource="FunctionalPlus"
          testID={makeTestID('addProductButton')}
          buttonStyle={styles.addButton}
          iconColor={linkColor}
          titleStyle={{ color: linkColor }}
          onPress={() =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_PEKTO_ASSORTMENT_NAVIGATOR',
              params: {
                screen: 'PEKTO_PRODUCT_SEARCH_SCREEN',
                params: { searchState: UniversalSearchState.Overview, isAddToBasketPanel: true },
              },
            })
          }
        />
      </View>
    </StickyHeader>
  );
});

/**
 * The band is positioned absolutely, so it adds no height, and as the earlier sibling it lies
 * behind the card. Its bottom stops spacing.m above that of the wrapper, which is how the card
 * comes to stick out below it. The card hides its overflow so that the message inside follows the
 * rounded corners.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  flat: { backgroundColor: colors.colorNeutral000 },
  floating: { paddingHorizontal: spacing.m, backgroundColor: colors.colorNeutral000 },
  /** The card hangs over its edge. */
  band: {
    ...Shadows.shadowStickyHeader,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: spacing.m,
    backgroundColor: colors.colorPrimary500,
  },
  card: {
    ...Shadows.shadowCard,
    overflow: 'hidden',
    borderRadius: borderRadius.l,
    backgroundColor: colors.colorNeutral000,
  },
  halves: { flexDirection: 'row', padding: spacing.s },
  roomy: { padding: spacing.m },
  underlined: { borderBottomWidth: 1, borderBottomColor: colors.colorNeutral200 },
  line: { width: 1, backgroundColor: colors.colorNeutral200 },
  adding: {
    padding: spacing.s,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  addButton: { backgroundColor: colors.colorNeutral000 },
}));
