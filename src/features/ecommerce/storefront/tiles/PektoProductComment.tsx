/*
 * Shows a product's comment, or an invitation to write one, as a button in one of two looks. The
 * text and colour come from useProductComment, while the press only navigates: reading and editing
 * happen in the modal that opens.
 */
import { useNavigation } from '@react-navigation/native';
import type { PektoBasketItem } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Pressable } from '@/ui/buttons/Pressable';
import { Text } from '@/ui/text/Text';
import { shortenComment } from '../domain/shortenComment';
import { useProductComment } from './useProductComment';

type PektoProductCommentProps = {
  productId: string;
  /**
   * Not used for the button itself, only handed to the modal.
   */
  childProductId?: string | null;
  productInBasket?: PektoBasketItem | null;
  /**
   * `detail` is a centred, underlined line; `basket` is a bordered box with a chevron.
   */
  variant: 'detail' | 'basket';
  /**
   * If false, the button still opens the comment, but for reading only.
   */
  isCommentEditable?: boolean;
};

/** The customer's remark on a product; a press opens it. */
export function PektoProductComment({
  productId,
  childProductId,
  productInBasket,
  variant,
  isCommentEditable = true,
}: PektoProductCommentProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const { comment, hasComment } = useProductComment({ productId, productInBasket });
  const color = hasComment ? theme.colors.colorPrimary500 : theme.colors.colorNeutral600;
  // An empty comment counts as none and gives the invitation. A real one is shortened for the
  // button only; the modal isn't given this text.
  const text = comment ? shortenComment(comment) : t('pekto:ProductDetail.Comment.AddButton');
  // The flag is turned round on the way: editable here is `readOnly: false` there.
  const open = () =>
    navigation.navigate('MODAL_NAVIGATOR', {
      screen: 'MODAL_PEKTO_PRODUCT_COMMENT_SCREEN',
      params: { productId, childProductId, productInBasket, readOnly: !isCommentEditable },
    });
  return variant === 'detail' ? (
    <Pressable accessibilityRole="button" onPress={open} style={styles.row}>
      <Icon source="FunctionalComment" color={color} />
      <Text.Body style={[styles.underlined, { color }]}>{text}</Text.Body>
    </Pressable>
  ) : (
    <Pressable accessibilityRole="button" onPress={open} style={styles.box}>
      <Icon source="FunctionalComment" color={color} />
      <Text.Subtext style={[styles.text, { color }]}>{text}</Text.Subtext>
      <Icon source="FunctionalChevronRight" color={color} />
    </Pressable>
  );
}

/**
 * `text` takes the free width between the two icons, which keeps the chevron at the box's end
 * however short the comment is.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.s },
  underlined: { textDecorationLine: 'underline' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s,
    marginTop: spacing.s,
    padding: spacing.s,
    borderWidth: 1,
    borderColor: colors.colorNeutral200,
    borderRadius: borderRadius.s,
  },
  text: { flex: 1 },
}));
