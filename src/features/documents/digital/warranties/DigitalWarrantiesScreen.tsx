/*
 * Brings the overview's filter, the warranties query and the PDF opening together in the shared
 * list page. The hook's sections and count feed the list and its texts, and its remaining state is
 * spread into the page unchanged. Pressing a row leads to openWarranty, and while the file loads
 * the page shows a modal that can be cancelled.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { formatDate } from '@/app/dates/formatDate';
import { useOpenFile } from '@/app/files/useOpenFile';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import type { RouteParameters } from '@/navigation/routeParameters';
import { FileType } from '../../files/fileType';
import { DigitalDocuments } from '../DigitalDocuments';
import { GuardedDigitalPage } from '../GuardedDigitalPage';
import { DigitalWarrantyItem } from './DigitalWarrantyItem';
import { type DigitalWarranty, useDigitalWarranties } from './useDigitalWarranties';

export function GuardedDigitalWarrantiesScreen({ onCloseGuard }: { onCloseGuard: () => void }) {
  // The guard gets the screen as its child, so nothing in the screen runs before the guard mounts
  // it.
  return (
    <GuardedDigitalPage documents="Warranties" onCloseGuard={onCloseGuard}>
      <DigitalWarrantiesScreen />
    </GuardedDigitalPage>
  );
}

/** The digital page of the warranties: its filter is the overview's. */
function DigitalWarrantiesScreen() {
  const { t } = useTranslation();
  const { params } = useRoute<RouteProp<RouteParameters, 'WARRANTIES_OVERVIEW'>>();
  // Warranties take two date ranges, one for the purchase and one for the warranty's own period.
  // The amounts that the shared filter type allows are not picked. With no parameters or no
  // filters, the five fields are undefined.
  const { storeType, fromDate, toDate, startDate, endDate } = params?.filters ?? {};
  const { digitalWarranties, numberOfWarranties, ...state } = useDigitalWarranties({
    storeType,
    fromDate,
    toDate,
    startDate,
    endDate,
  });
  const { openWarranty, isLoadingFile, cancelOpening } = useOpenWarranty();
  // One object for the visible text and the spoken label, so both give the same number.
  const count = { count: numberOfWarranties };
  return (
    <DigitalDocuments
      {...state}
      name="warranties"
      sections={digitalWarranties}
      renderItem={(warranty) => <DigitalWarrantyItem warranty={warranty} onOpen={openWarranty} />}
      count={{
        text: t('Profile.DigitalReceiptsAndWarranties.Filter.warranties.NumberOfWarranties', count),
        label: t(
          'accessibility:Profile.DigitalReceiptsAndWarranties.Filter.warranties.NumberOfWarranties',
          count,
        ),
      }}
      empty={{
        title: t('Profile.Warranties.Overview.Digital.EmptyState.HeroMessage'),
        body: t('Profile.Warranties.Overview.Digital.EmptyState.BodyCopy'),
      }}
      offersDigital
      isOpening={isLoadingFile}
      onCancelOpening={cancelOpening}
    />
  );
}

function useOpenWarranty() {
  const { t } = useTranslation();
  const { handleOpenFile, isLoadingFile, cancelOpening } = useOpenFile();
  // Goes to each row as onOpen, so its identity should stay the same between renders while it
  // reads the current translation and file handler.
  const openWarranty = useLatestCallback((warranty: DigitalWarranty) => {
    const { id, place, pdfDownloadLink, articlePrice, warrantyStartDate } = warranty;
    // Taken from the start of the warranty, not from the purchase. A start on 5 March 2026 at
    // 09:30 gives "05/03/2026-09h30", and the id is added below so that warranties starting in the
    // same minute get different names.
    const moment = formatDate(warrantyStartDate, { format: "dd/MM/yyyy-HH'h'mm" });
    // Sent ahead of the file request, so it records the wish to view the warranty, whatever
    // becomes of the download.
    Analytics.trackEvent({
      event_name: 'content view',
      content: [
        {
          id,
          name: place?.commercialName ?? '',
          type: 'warranty',
          warranty_value: articlePrice,
          warranty_addition_method: 'automatic',
          warranty_store: place?.storeType ?? '',
          warranty_date: formatDate(warrantyStartDate, { format: 'yyyy-MM-dd' }),
        },
      ],
    });
    // The promise is let go on purpose; progress reaches the page through isLoadingFile, and
    // cancelOpening ends the wait.
    void handleOpenFile({
      uri: pdfDownloadLink ?? '',
      type: FileType.PdfFile,
      name: t('Profile.Warranties.Detail.Digital.Pdf.Name', {
        date: `${moment}-${id}`,
        extension: FileType.PdfFile,
      }),
    });
  });
  return { openWarranty, isLoadingFile, cancelOpening };
}
