import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';
import { refetchFailed } from '@/app/cache/refetchFailed';
import { makeTestID } from '@/app/testing/testId';
import { usePektoBasket, usePektoBasketContextHandoverPoint } from '@/features/ecommerce/basket';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import type { RouteParameters } from '@/navigation/routeParameters';
import { brandThemes } from '@/theme/colorSets';
import { Shadows } from '@/theme/shadows';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Foot } from '@/ui/bars/Foot';
import { Button } from '@/ui/buttons/Button';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import type { PektoOrderDetail } from '../../data/orders';
import { usePektoOrderDetailOrder } from '../../data/usePektoOrderDetailOrder';
import { usePektoOrderDetailState } from '../../data/usePektoOrderDetailState';
import { usePektoCarrierTypes } from '../form/carrierTypes';
import { CommentField } from '../form/CommentField';
import { PektoCheckoutSummaryAlternativePhoneNumberForm } from '../form/PektoCheckoutSummaryAlternativePhoneNumberForm';
import { PektoCheckoutSummaryCarrierTypeForm } from '../form/PektoCheckoutSummaryCarrierTypeForm';
import { useCommentForm } from '../form/useCommentForm';
import { useContactPhones } from '../form/useContactPhones';
import { getAmendedDetails, readOrderPhone } from './amendedDetails';
import { getAmendedDetailsOf, keepAmendedDetails } from './amendedDetailsStore';

/** The bar has the brand's colour in the dark as well. */
const HEADER = {
  divider: false,
  style: { backgroundColor: brandThemes.pekto.colorPrimary500 },
  titleStyle: { color: brandThemes.yelto.white },
  backButtonColor: brandThemes.yelto.white,
};

/** Number, words and boxes of an order that is being changed. Nothing is sent before the order itself is. */
export function PektoBasketEditAmendScreen() {
  useNavHeader(HEADER);
  const { pektoBasket, isUnknown: isBasketUnknown } = usePektoBasket();
  const orderId = pektoBasket?.orderId ?? '';
  const { order } = usePektoOrderDetailOrder({ orderId });
  const { isError } = usePektoOrderDetailState({ orderId });
  // What isn't known can't be changed: the form would overwrite it with its own beginnings.
  if (order) return <EditDetails key={orderId} order={order} />;
  const hasFailed = pektoBasket ? isError : isBasketUnknown;
  return hasFailed ? <FailureState onRetry={refetchFailed} /> : <ActivityIndicator />;
}

function EditDetails({ order }: { order: PektoOrderDetail }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'PEKTO_BASKET_EDIT_AMEND_ORDER_SCREEN'>>();
  const serviceType = usePektoBasketContextHandoverPoint()?.serviceType ?? undefined;
  const { carrierTypes } = usePektoCarrierTypes({ serviceType });
  // Another phone may change the order meanwhile: only what the customer changes here is new.
  const [shown] = useState(order);
  // What was confirmed here since the order was reopened.
  const [{ carrierType: boxes, homeDelivery }] = useState(() => getAmendedDetailsOf(order));
  const [carrierType, setCarrierType] = useState(
    boxes?.selectedCarrierType ?? order.deliveryCarrierType ?? undefined,
  );
  const contact = useContactPhones(
    params,
    homeDelivery?.selectedPhoneNumber ?? readOrderPhone(order.phoneNumber),
  );
  const commentForm = useCommentForm({
    comment: homeDelivery?.comment ?? order.comment ?? '',
    onSubmit(comment) {
      const chosen = { comment, phone: contact.selectedPhone, carrierType };
      keepAmendedDetails(getAmendedDetails(shown, chosen), order);
      navigation.navigate('PEKTO_BASKET_SCREEN');
    },
  });
  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView style={styles.scrolling}>
        <PektoCheckoutSummaryAlternativePhoneNumberForm
          phones={contact.phones}
          selectedPhone={contact.selectedPhone}
          canAdd={contact.canAdd}
          onSelect={contact.selectPhone}
          onPressAddNumber={() =>
            navigation.navigate('MODAL_NAVIGATOR', {
              screen: 'MODAL_PEKTO_CHECKOUT_NAVIGATOR',
              params: {
                screen: 'PEKTO_CHECKOUT_PHONENUMBER_SCREEN',
                params: { ...contact.entered, isAmend: true },
              },
            })
          }
        />
        <CommentField form={commentForm} isAmend />
        {carrierTypes.length > 1 && carrierType && (
          <PektoCheckoutSummaryCarrierTypeForm
            carrierTypes={carrierTypes}
            selectedCarrierType={carrierType}
            onSelect={setCarrierType}
          />
        )}
      </KeyboardAwareScrollView>
      <Foot isAboveTabs style={Shadows.shadowCard}>
        <Button.Primary
          title={t('pekto:Basket.Amendable.AmendHomeDelivery.Confirm')}
          testID={makeTestID('confirmAmendOrderButton')}
          onPress={commentForm.submit}
        />
      </Foot>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral100 },
  scrolling: { flex: 1 },
}));
