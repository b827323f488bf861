/*
 * Explains how and where a gift card can be used, with a button to the loyalty code. An expired
 * card gets an explanation in place of the way to use it and the button, while the text on where
 * to use it stays in both cases. The caller leaves this component out for a used card, so that
 * status isn't looked at here.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { getGiftCardStatus } from './giftCardStatus';
import type { GiftCardDetails } from './useGiftCardDetails';

/** How and where to pay with a card on which something is left. */
export function GiftCardInstructions({ giftCard }: { giftCard: GiftCardDetails }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { description, status } = giftCard;
  // Expired outweighs blocked: a card that is both shows no button. One that is just blocked keeps
  // the button, but disabled.
  const { isBlocked, isExpired } = getGiftCardStatus(status);
  // The card's own description goes before the general text. `||` rather than `??` makes an empty
  // description fall back too, where a blank block would be left.
  return (
    <View style={styles.blocks}>
      {isExpired ? (
        <Instruction
          title={t('Profile.GiftCards.Details.CouponExpired')}
          text={t('Profile.GiftCards.Details.CouponExpiredDescription')}
        />
      ) : (
        <>
          <Instruction
            title={t('Profile.GiftCards.Details.Instructions.HowToUse')}
            text={t('Profile.GiftCards.Details.Instructions.HowToUseDescription')}
          />
          <CodeButton disabled={isBlocked} />
        </>
      )}
      <Instruction
        title={t('Profile.GiftCards.Details.Instructions.WhereToUse')}
        text={description || t('Profile.GiftCards.Details.Instructions.WhereToUseDescription')}
      />
    </View>
  );
}

/**
 * Grouped into one accessible element: the title is its label and the text its value, so a screen
 * reader gets both at one stop.
 */
function Instruction({ title, text }: { title: string; text: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View
      {...accessibilityProps({
        accessible: true,
        accessibilityRole: 'header',
        accessibilityLabel: title,
        accessibilityValue: { text },
      })}
      style={styles.block}
    >
      <Text.Body medium>{title}</Text.Body>
      <Text.Body>{text}</Text.Body>
    </View>
  );
}

/** The tills read the loyalty code, which stands for the cards too. */
function CodeButton({ disabled }: { disabled: boolean }) {
  // No card is passed along, because the code screen isn't opened for one card in particular.
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <Button.Primary
      title={t('Profile.GiftCards.Details.PrimaryButton')}
      disabled={disabled}
      onPress={() => navigation.navigate('HOME_YELTO_CODE_SCREEN')}
      testID={makeTestID('scanBarCodeButton')}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  blocks: { gap: spacing.l, padding: spacing.m, paddingTop: spacing.l },
  block: { gap: spacing.xs },
}));
