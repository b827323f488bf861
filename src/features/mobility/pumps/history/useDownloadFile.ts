import { useRef } from 'react';
import { DownloadFuelHistoryFileType } from '@/api/schema/enums';
import type { RemoteFile } from '@/app/files/remoteFile';
import { useOpenFile } from '@/app/files/useOpenFile';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import type { FuelHistorySection } from './fuelHistoryItem';

const { Csv, Pdf } = DownloadFuelHistoryFileType;

const FILES = {
  [Csv]: { link: 'csvDownloadLink', type: 'text/csv', testID: 'downloadFuelHistoryCsv' },
  [Pdf]: { link: 'pdfDownloadLink', type: 'application/pdf', testID: 'downloadFuelHistoryPdf' },
} as const;

type Month = Pick<FuelHistorySection, 'csvDownloadLink' | 'month' | 'pdfDownloadLink'>;

/** Lets the customer keep the fuellings of a month, as a table or to read. */
export function useDownloadFile() {
  const { t } = useTranslation();
  const { showBottomSheet } = useBottomSheetActions();
  const { handleOpenFile } = useOpenFile();
  const lastWanted = useRef<RemoteFile>(undefined);

  /** Whoever presses something else meanwhile wants only that. */
  const openFile = async (file: RemoteFile, close: () => void) => {
    lastWanted.current = file;
    await handleOpenFile(file);
    if (lastWanted.current === file) close();
  };

  const openDownloadOptions = (section: Month) => {
    const close = showBottomSheet({
      menuItems: [Csv, Pdf].map((kind) => {
        const { link, type, testID } = FILES[kind];
        const name = `${section.month}.${kind.toLowerCase()}`;
        return {
          title: `${t('Profile.Fuelling.History.Download')} ${kind}`,
          icon: 'FunctionalDownload',
          testID: makeTestID(testID),
          // A copy of a month that was still going on would miss the fuellings since.
          onPress: () => void openFile({ uri: section[link], name, type, isChanging: true }, close),
        };
      }),
      props: { draggable: false },
    });
  };
  return { openDownloadOptions };
}
