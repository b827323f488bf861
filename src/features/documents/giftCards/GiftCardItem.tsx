import { useNavigation } from '@react-navigation/native';
import { formatPriceAmount } from '@/app/numbers/formatPrice';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import { describeStatus, getGiftCardStatus } from './giftCardStatus';
import type { GiftCard } from './useGiftCards';

declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    GIFT_CARD_DETAILS: { giftCardId: string };
  }
}

type Props = {
  giftCard: GiftCard;
  /** The server's judgement: a blocked card can stand among the valid ones. */
  sectionType: 'valid' | 'invalid';
};

export function GiftCardItem({ giftCard, sectionType }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const { id, name, availableAmount } = giftCard;
  const { isBlocked, isExpiringSoon } = getGiftCardStatus(giftCard.status);
  const isUsable = sectionType === 'valid';
  const amount = formatPriceAmount({ amount: availableAmount ?? 0, currency: '€' });
  const status = describeStatus(giftCard, t);
  const faded = !isUsable && styles.faded;
  return (
    <ListItem
      bottomDivider
      onPress={() => navigation.navigate('GIFT_CARD_DETAILS', { giftCardId: id })}
      accessibilityLabel={name ?? ''}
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
        <ListItem.Title numberOfLines={numberOfLines}>{name}</ListItem.Title>
        {status && (
          <ListItem.Subtitle style={isBlocked || isExpiringSoon ? styles.alert : styles.status}>
            {status}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      {isUsable && (
        <ListItem.Title style={[styles.end, isBlocked && styles.faded]}>{amount}</ListItem.Title>
      )}
      <ListItem.Chevron style={[styles.end, faded]} />
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  status: FontStyles.fontStyleSubtext,
  alert: { ...FontStyles.fontStyleBodyMedium, color: colors.errorForeground },
  end: { alignSelf: 'center' },
  faded: { opacity: 0.5 },
}));
