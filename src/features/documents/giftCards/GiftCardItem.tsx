/*
 * Draws one gift card as a row of the list and opens its details when pressed. Two things decide
 * how it looks: the section it stands in tells whether it is usable, and its own status whether it
 * is blocked or expires soon. Neither follows from the other, so both are combined for the fading,
 * the balance and what is read aloud.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { formatSum } from '@/app/numbers/formatSum';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { ListItem } from '@/ui/lists/ListItem';
import { describeStatus, getGiftCardStatus } from './giftCardStatus';
import type { GiftCard } from './useGiftCards';

/**
 * Adds this route to the shared interface by declaration merging, which lets `navigate` and
 * `useRoute` check its parameters.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** The name stands above the page until the card is there. */
    GIFT_CARD_DETAILS: { giftCardId: string; name: string };
  }
}

type Props = {
  giftCard: GiftCard;
  /** The server's judgement: a blocked card can stand among the valid ones. */
  sectionType: 'valid' | 'invalid';
};

/**
 * `memo` compares the props by identity, so a row is drawn again when its card is a new object or
 * its section changes.
 */
export const GiftCardItem = memo(function GiftCardItem({ giftCard, sectionType }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { isLargeTextUser } = useAccessibilityTextSize();
  const { id, availableAmount } = giftCard;
  // A missing name becomes an empty text, as the route's parameters demand a string.
  const name = giftCard.name ?? '';
  const { isBlocked, isExpiringSoon } = getGiftCardStatus(giftCard.status);
  const isUsable = sectionType === 'valid';
  const amount = formatSum(availableAmount);
  const status = describeStatus(giftCard, t);
  const faded = !isUsable && styles.faded;
  // False for an invalid card, which shows no amount. A blocked card among the valid ones keeps
  // its amount, but faded.
  const balance = isUsable && (
    <ListItem.Title style={isBlocked && styles.faded}>{amount}</ListItem.Title>
  );
  // The balance has two possible places and takes one: under the name for large letters, otherwise
  // at the right. A blocked card's amount can be seen but isn't read aloud; the status goes into
  // the hint.
  return (
    <ListItem
      bottomDivider
      onPress={() => navigation.navigate('GIFT_CARD_DETAILS', { giftCardId: id, name })}
      accessibilityLabel={name}
      accessibilityValue={isUsable && !isBlocked ? { text: amount } : undefined}
      accessibilityHint={describeStatus(giftCard, t, { accessible: true })}
      testID={id}
    >
      <ListItem.Icon
        source="ToolsGiftcards"
        color={isUsable ? theme.colors.colorNeutral800 : theme.colors.colorNeutral500}
        style={faded}
      />
      <ListItem.Content style={faded}>
        <ListItem.Title numberOfLines={isLargeTextUser ? undefined : 1}>{name}</ListItem.Title>
        {status && (
          <ListItem.Subtitle
            style={[
              styles.status,
              (isBlocked || isExpiringSoon) && styles.alert,
              !isUsable && styles.statusInFaded,
            ]}
          >
            {status}
          </ListItem.Subtitle>
        )}
        {isLargeTextUser && balance}
      </ListItem.Content>
      {!isLargeTextUser && balance && <View style={styles.end}>{balance}</View>}
      <ListItem.Chevron style={[styles.end, faded]} />
    </ListItem>
  );
});

/**
 * Later styles win in the row's list, so `statusInFaded` also replaces the red of `alert` on an
 * invalid card, whose medium font remains.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  status: FontStyles.fontStyleSubtext,
  alert: { ...FontStyles.fontStyleBodyMedium, color: colors.errorForeground },
  // Its own grey would vanish there.
  statusInFaded: { color: colors.colorNeutral800 },
  end: { alignSelf: 'center' },
  faded: { opacity: 0.5 },
}));
