/*
 * Shows the facts and the attachment of one warranty, and puts the edit and remove menu in the
 * header. The route gives the id and a name to begin with, and useManualWarranty supplies the
 * rest. Loading, failure and retry are handed to DocumentDetail, so the screen itself renders in
 * every state. Removing goes through removeWarranty, while editing opens a modal that gets only
 * the id.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { useOpenFile } from '@/app/files/useOpenFile';
import { useTranslation } from '@/i18n/useTranslation';
import { useAnalyticsEvent } from '@/identity/analytics/useAnalyticsEvent';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FilePicker } from '../../files/FilePicker';
import { FileType, getFileType } from '../../files/fileType';
import { ImageViewer } from '../../files/ImageViewer';
import { DocumentDetail } from '../DocumentDetail';
import { formatTotal } from '../formatTotal';
import { removeWarranty } from '../removeDocuments';
import { useDocumentMenu } from '../useDocumentMenu';
import type { Warranty } from './useManualWarranties';
import { useManualWarranty } from './useManualWarranty';

/**
 * Declaration merging adds this route to the shared parameter list, which lets useRoute and
 * navigate check the params by type. Both are required strings, so a caller without a product name
 * has to pass an empty one, as ManualWarrantyItem does.
 */
declare module '@/navigation/routeParameters' {
  interface ScreenParameters {
    /** The name stands above the page until the warranty is there. */
    MANUAL_WARRANTY_DETAIL: { id: string; productName: string };
  }
}

export function ManualWarrantyDetailScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { params } = useRoute<RouteProp<RouteParameters, 'MANUAL_WARRANTY_DETAIL'>>();
  const { id } = params;
  const { warranty, isLoading, isFailed, refetch } = useManualWarranty(id);
  // The empty object lets the fields be read before there is a warranty; each is then undefined.
  const { storeName, brand, serialNumber, validBefore, totalPrice, createdAt } = warranty ?? {};
  // Only null and undefined fall back to the route's name; an empty stored name would be shown as
  // it is.
  const name = warranty?.productName ?? params.productName;

  useDocumentMenu({
    kind: 'Warranties',
    title: name,
    onEdit:
      warranty &&
      (() =>
        navigation.navigate('MODAL_NAVIGATOR', {
          screen: 'MODAL_MANUAL_WARRANTY_DETAIL_EDIT_SCREEN',
          params: { warrantyId: id },
        })),
    // The id comes from the route and the name has a fallback, so a removal can begin before the
    // warranty has loaded. Editing can't, as onEdit is undefined until then.
    onRemove: () => removeWarranty({ id, name }),
  });
  useAnalyticsEvent({
    event_name: 'content view',
    content: [
      {
        id,
        name: storeName ?? '',
        type: 'warranty',
        warranty_date: formatDate(createdAt, { format: 'yyyy-MM-dd' }),
        warranty_value: totalPrice?.amount,
        warranty_addition_method: 'manual',
      },
    ],
  });

  const label = (field: 'Store' | 'Brand' | 'ProductName' | 'SerialNumber') =>
    t(`Profile.Warranties.Detail.FieldLabel.${field}`);
  // The brand and the serial number are optional in the form, so their rows drop out when they are
  // empty. The other facts keep their rows even without a value. The end date is formatted twice,
  // as dd/MM/yyyy to read and in an accessible form to be spoken.
  return (
    <DocumentDetail
      isLoading={isLoading}
      isFailed={isFailed}
      onRetry={refetch}
      facts={[
        { label: label('Store'), value: storeName, testID: 'store' },
        ...(brand ? [{ label: label('Brand'), value: brand, testID: 'brand' }] : []),
        { label: label('ProductName'), value: name, testID: 'product' },
        ...(serialNumber
          ? [{ label: label('SerialNumber'), value: serialNumber, testID: 'serialNumber' }]
          : []),
        {
          label: t('Profile.Warranties.Detail.FieldLabel.ValidUntil'),
          value: formatDate(validBefore, { format: 'dd/MM/yyyy' }),
          spoken: formatDate(validBefore, { accessible: true }),
          testID: 'validDate',
        },
        {
          label: t('Profile.Warranties.Detail.FieldLabel.Amount'),
          value: formatTotal(totalPrice),
          testID: 'amount',
        },
      ]}
    >
      {warranty?.fileInfo && <Attachment fileInfo={warranty.fileInfo} />}
    </DocumentDetail>
  );
}

/** A photo to look at, or a document to open. */
function Attachment({ fileInfo }: { fileInfo: NonNullable<Warranty['fileInfo']> }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { handleOpenFile } = useOpenFile();
  const { url, name, type } = fileInfo;
  // This return stands below the hooks because React needs the same hooks in the same order on
  // each render.
  if (!url) return null;
  if (getFileType(type) === FileType.ImageFile) {
    return (
      <ImageViewer
        uri={url}
        name={name}
        type={type}
        accessibilityLabelImage={t(
          'accessibility:Profile.Warranties.Detail.AccessibilityLabel.Image',
        )}
        accessibilityHintImage={t(
          'accessibility:Profile.Warranties.Detail.AccessibilityHint.Image',
        )}
        accessibilityLabelClose={t(
          'accessibility:Profile.Warranties.Detail.AccessibilityLabel.CloseModal',
        )}
      />
    );
  }
  // What isn't an image gets a row that opens the file. A missing type is passed on as
  // application/pdf and a missing name as an empty string.
  return (
    <View style={styles.document}>
      <FilePicker
        file={{ uri: url, name: name ?? '', type: type ?? 'application/pdf' }}
        label={t('Profile.Warranties.Detail.FieldLabel.Attachment')}
        onOpenFile={handleOpenFile}
      />
    </View>
  );
}

/**
 * It may stand below Attachment, since it is read only when that renders, after the whole module
 * has run.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  document: { padding: spacing.m },
}));
