/*
 * Shows one receipt kept by hand, with its photo or document if there is one, and offers to edit
 * or remove it. The id from the route fetches the receipt, and the store name from the route
 * stands in until it has arrived. Loading and failure are passed on to DocumentDetail, with
 * refetch as the way to try again.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ImageViewer } from '../../files/ImageViewer';
import { DocumentDetail } from '../DocumentDetail';
import { formatTotal } from '../formatTotal';
import { removeReceipt } from '../removeDocuments';
import { useDocumentMenu } from '../useDocumentMenu';
import { useManualReceipt } from './useManualReceipt';

/**
 * Merges with the other declarations of this interface, so that the parameters are type checked
 * wherever somebody navigates here, as ManualReceiptItem does.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** The name stands above the page until the receipt is there. */
    MANUAL_RECEIPT_DETAIL: { id: string; storeName: string };
  }
}

export function ManualReceiptDetailScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { id, storeName } = useRoute<RouteProp<RouteParameters, 'MANUAL_RECEIPT_DETAIL'>>().params;
  const { receipt, isLoading, isFailed, refetch } = useManualReceipt(id);
  // The loaded name wins over the one from the route, so a name changed by an edit shows up here
  // although the route still carries the old one.
  const name = receipt?.storeName ?? storeName;
  const price = formatTotal(receipt?.totalPrice);

  // Editing is offered only once the receipt is loaded, as onEdit is undefined before that.
  // Removing needs no more than the id and the name, so it is there from the start.
  useDocumentMenu({
    kind: 'Receipts',
    title: name,
    onEdit:
      receipt &&
      (() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_MANUAL_RECEIPT_DETAIL_EDIT_SCREEN',
          params: { receiptId: id },
        })),
    onRemove: () => removeReceipt({ id, name, receipt }),
  });
  // The date reported is the day the receipt was created, not the day of purchase that the page
  // shows. Until the receipt is loaded there is no value to report.
  useAnalyticsEvent({
    event_name: 'content view',
    content: [
      {
        id,
        name: storeName,
        type: 'receipt',
        receipt_date: formatDate(receipt?.createdAt, { format: 'yyyy-MM-dd' }),
        receipt_value: receipt?.totalPrice?.amount,
        receipt_addition_method: 'manual',
      },
    ],
  });

  // A file entry without a url shows no viewer.
  const photo = receipt?.fileInfo;
  return (
    <DocumentDetail
      isLoading={isLoading}
      isFailed={isFailed}
      onRetry={refetch}
      facts={[
        { label: t('Profile.Receipts.Detail.FieldLabel.Store'), value: name, testID: 'store' },
        {
          label: t('Profile.Receipts.Detail.FieldLabel.Date'),
          value: formatDate(receipt?.receiptDate, { format: 'dd/MM/yyyy' }),
          spoken: formatDate(receipt?.receiptDate, { accessible: true }),
          testID: 'date',
        },
        { label: t('Profile.Receipts.Detail.FieldLabel.Amount'), value: price, testID: 'amount' },
      ]}
    >
      {photo?.url && (
        <ImageViewer
          uri={photo.url}
          name={photo.name}
          type={photo.type}
          accessibilityLabelImage={t(
            'accessibility:Profile.Receipts.Detail.AccessibilityLabel.Image',
          )}
          accessibilityHintImage={t(
            'accessibility:Profile.Receipts.Detail.AccessibilityHint.Image',
          )}
          accessibilityLabelClose={t(
            'accessibility:Profile.Receipts.Detail.AccessibilityLabel.CloseModal',
          )}
        />
      )}
    </DocumentDetail>
  );
}
