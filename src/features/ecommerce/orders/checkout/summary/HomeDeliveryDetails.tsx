import { useNavigation } from '@react-navigation/native';
import { ServiceType } from '@/api/schema/enums';
import { useTranslation } from '@/i18n/useTranslation';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { PracticalInfoListItem } from '../../summary/PracticalInfoListItem';
import { CommentField } from '../form/CommentField';
import { PektoCheckoutSummaryAlternativePhoneNumberForm } from '../form/PektoCheckoutSummaryAlternativePhoneNumberForm';
import type { useCheckoutFlow } from './useCheckoutFlow';

type HomeDeliveryDetailsProps = Pick<
  ReturnType<typeof useCheckoutFlow>,
  'contact' | 'commentForm'
> & { serviceType: ServiceType | null | undefined };

/** What whoever brings the groceries has to know, and what the customer has to. */
export function HomeDeliveryDetails({
  contact,
  commentForm,
  serviceType,
}: HomeDeliveryDetailsProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <>
      <PektoCheckoutSummaryAlternativePhoneNumberForm
        phones={contact.phones}
        selectedPhone={contact.selectedPhone}
        canAdd={contact.canAdd}
        onSelect={contact.selectPhone}
        onPressAddNumber={() =>
          navigation.navigate('PEKTO_CHECKOUT_PHONENUMBER_SCREEN', contact.entered)
        }
      />
      <CommentField form={commentForm} />
      <PracticalInfoListItem serviceType={serviceType} />
      <SectionHeader title={t('pekto:Checkout.Summary.HomeDelivery.Boxes.Title')} />
      <ListItem accessible>
        <ListItem.Icon source="FunctionalBox" />
        <ListItem.Content>
          <ListItem.Title>
            {t(
              serviceType === ServiceType.HomeDelivery
                ? 'pekto:Checkout.Summary.HomeDelivery.Boxes.Keep'
                : 'pekto:Checkout.Summary.HomeDelivery.Boxes.Return',
            )}
          </ListItem.Title>
        </ListItem.Content>
      </ListItem>
    </>
  );
}
