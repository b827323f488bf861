/*
 * Joins the overview's route filter, the receipts query and the opening of PDF files into the
 * shared list page. The filter is turned into query variables, the hook returns sections, a count
 * and the query state, and the state is spread into the list as it is. A pressed row goes to
 * openReceipt, whose loading flag and cancel function drive the list's modal.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { formatDate } from '@/app/dates/formatDate';
import { useOpenFile } from '@/app/files/useOpenFile';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FileType } from '../../files/fileType';
import { readTypedAmount } from '../../typedAmount';
import { DigitalDocuments } from '../DigitalDocuments';
import type { DocumentFilter } from '../documentFilter';
import { GuardedDigitalPage } from '../GuardedDigitalPage';
import { DigitalReceiptItem } from './DigitalReceiptItem';
import { type DigitalReceipt, useDigitalReceipts } from './useDigitalReceipts';

/**
 * The screen is a component of its own inside the guard, so its hooks, the query among them, run
 * just when the guard mounts it.
 */
export function GuardedDigitalReceiptsScreen({ onCloseGuard }: { onCloseGuard: () => void }) {
  return (
    <GuardedDigitalPage documents="Receipts" onCloseGuard={onCloseGuard}>
      <DigitalReceiptsScreen />
    </GuardedDigitalPage>
  );
}

/** The digital page of the receipts: its filter is the overview's. */
function DigitalReceiptsScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'RECEIPTS_OVERVIEW'>>();
  // What is left in state after taking out the sections and the count is the loading, refetching
  // and failure flags with refetch, which DigitalDocuments expects under the same names.
  const { digitalReceipts, numberOfReceipts, ...state } = useDigitalReceipts(
    toVariables(params?.filters),
  );
  const offersDigital = useFeatureFlag('digitalReceiptsPreferences');
  const { openReceipt, isLoadingFile, cancelOpening } = useOpenReceipt();
  const count = { count: numberOfReceipts };
  return (
    <DigitalDocuments
      {...state}
      name="receipts"
      sections={digitalReceipts}
      renderItem={(receipt) => <DigitalReceiptItem receipt={receipt} onOpen={openReceipt} />}
      count={{
        text: t('Profile.Receipts.Overview.Digital.Subtitle.NumberOfReceipts', count),
        label: t(
          'accessibility:Profile.DigitalReceiptsAndWarranties.Filter.receipts.NumberOfReceipts',
          count,
        ),
      }}
      empty={{
        title: t('Profile.Receipts.Overview.Digital.EmptyState.HeroMessage'),
        body: t('Profile.Receipts.Overview.Digital.EmptyState.BodyCopy'),
      }}
      offersDigital={offersDigital}
      isOpening={isLoadingFile}
      onCancelOpening={cancelOpening}
    />
  );
}

/**
 * Copies the fields that matter to receipts and leaves out the warranty period, which the shared
 * filter type also has. Without route parameters the default gives an object with undefined
 * fields. An amount cleared to '' becomes undefined and never reaches readTypedAmount.
 */
const toVariables = ({
  storeType,
  fromDate,
  toDate,
  minAmount,
  maxAmount,
}: DocumentFilter = {}) => ({
  storeType,
  fromDate,
  toDate,
  minAmount: minAmount ? readTypedAmount(minAmount) : undefined,
  maxAmount: maxAmount ? readTypedAmount(maxAmount) : undefined,
});

function useOpenReceipt() {
  const { t } = useTranslation();
  const { handleOpenFile, isLoadingFile, cancelOpening } = useOpenFile();
  // The memoised rows get this function as a prop, so it needs a steady identity while still using
  // the current translation and file handler.
  const openReceipt = useLatestCallback((receipt: DigitalReceipt) => {
    const { id, place, pdfDownloadLink, receiptDate, totalDiscount, totalPrice } = receipt;
    // The quotes keep the h as a letter: a receipt of 5 March 2026 at 14:07 with id a1 puts
    // "05/03/2026-14h07-a1" into the file name. The id keeps two receipts of the same minute
    // apart.
    const moment = formatDate(receiptDate, { format: "dd/MM/yyyy-HH'h'mm" });
    // Tracked before the file is fetched, so a view counts even when the opening fails or is
    // cancelled.
    Analytics.trackEvent({
      event_name: 'content view',
      content: [
        {
          id,
          name: place?.commercialName ?? '',
          type: 'receipt',
          receipt_date: formatDate(receiptDate, { format: 'yyyy-MM-dd' }),
          receipt_value: totalPrice,
          receipt_discount_value: totalDiscount,
          receipt_addition_method: 'automatic',
          receipt_store: place?.storeType ?? '',
        },
      ],
    });
    // Not awaited: isLoadingFile tells the page how far it is. The empty fallback satisfies the
    // type, since rows without a link can't be pressed.
    void handleOpenFile({
      uri: pdfDownloadLink ?? '',
      type: FileType.PdfFile,
      name: t('Profile.Receipts.Detail.Digital.Pdf.Name', {
        date: `${moment}-${id}`,
        extension: FileType.PdfFile,
      }),
    });
  });
  return { openReceipt, isLoadingFile, cancelOpening };
}
