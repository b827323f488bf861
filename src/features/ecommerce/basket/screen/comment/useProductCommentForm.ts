/*
 * Holds the form state of a product comment and decides where a comment goes. Starting values come
 * from the basket line first and from the device's store second. Submitting and removing meet in
 * save, which sends the comment for a product in the basket and stores it locally otherwise, then
 * calls onDone.
 */
import { boolean, object, string } from 'yup';
import { useTranslation } from '@/i18n/useTranslation';
import type { ScreenParameters } from '@/navigation/routeParameters';
import { useValidatedForm } from '@/ui/forms/useValidatedForm';
import { usePektoAddCommentToProductFromBasket } from '../../changes/usePektoAddCommentToProductFromBasket';
import { useStoredProductComments, useStoreProductComment } from '../../state/useBasketStore';

/**
 * Shared with the text field, which limits the raw input, while the schema counts after trimming:
 * 240 characters with 2 trailing spaces count as 238.
 */
export const COMMENT_MAX_LENGTH = 240;

type Commented = ScreenParameters['MODAL_PEKTO_PRODUCT_COMMENT_SCREEN'];

/** A line of the basket has its remark at the server. Before there is a line, the device remembers it. */
export function useProductCommentForm(
  { productId, childProductId, productInBasket }: Commented,
  onDone: () => void,
) {
  const { t } = useTranslation();
  const remembered = useStoredProductComments()[productId];
  const storeComment = useStoreProductComment();
  const sendComment = usePektoAddCommentToProductFromBasket(
    t('errors:Shops.Pekto.Assortment.ProductDetail.Comment.Save.RequestFailed'),
  );
  const save = (comment: string, remember: boolean) => {
    if (productInBasket) {
      const { catalogId, orderItemId } = productInBasket;
      sendComment({
        comment,
        remember,
        productId,
        childProductId: childProductId ?? '',
        catalogId: catalogId ?? '',
        orderItemId,
      });
    } else {
      storeComment({ productId, childProductId: childProductId ?? '', comment, remember });
    }
    // Runs right after the call above, without waiting for a result, so the screen can be gone
    // before the request ends.
    onDone();
  };
  // An empty comment on the line falls through to the remembered one because of ||, whereas ??
  // keeps an explicit false for remember. Three spaces are trimmed to nothing and fail as
  // required.
  const form = useValidatedForm({
    defaultValues: {
      comment: productInBasket?.comment || remembered?.comment || '',
      remember: productInBasket?.isCommentSaved ?? remembered?.remember ?? false,
    },
    validationSchema: object({
      comment: string()
        .trim()
        .required(t('errors:Shops.Pekto.Assortment.ProductDetail.Comment.ErrorMessage.Required'))
        .max(
          COMMENT_MAX_LENGTH,
          t('errors:Shops.Pekto.Assortment.ProductDetail.Comment.ErrorMessage.MaxLength'),
        ),
      remember: boolean(),
    }),
    onSubmit: ({ comment, remember }) => save(comment, remember),
  });
  // Calls save directly and so passes by the schema, which would reject the empty text.
  return { form, removeComment: () => save('', false) };
}
