import { useState } from 'react';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useBaseRequestHeaders } from '@/app/server/requestHeaders';
import { useSetUserError } from '@/app/store/useUserError';
import { sanitizeFileName } from '@/app/text/sanitizeFileName';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { usePlatformId } from '@/identity/session/authAccessors';
import { downloadDocument, findDocument, viewDocument } from '@/platform/documents';
import { isPdf, isRemote, type RemoteFile, startsAsPdf } from './remoteFile';
import { getTokenHeader } from './tokenHeader';

/** A PDF can't be shorter: what is, was cut off. */
const SMALLEST_PDF = 172;

/**
 * Opens documents of the server, and files of the device, in the viewer of the device. `isLoadingFile` lasts from
 * the start of a download until the customer closes the viewer.
 */
export function useOpenFile() {
  const [isLoadingFile, setIsLoadingFile] = useState(false);
  const { appLanguage } = useAppLanguage();
  const { authorization: _mayBeOld, ...headers } = useBaseRequestHeaders(appLanguage);
  const owner = usePlatformId() ?? '';
  const { performOnline } = useOfflineToast();
  const setUserError = useSetUserError();
  const { t } = useTranslation();

  const download = async (file: RemoteFile, place: Parameters<typeof findDocument>[0]) => {
    setIsLoadingFile(true);
    return downloadDocument({
      ...place,
      headers: { ...headers, ...(await getTokenHeader(file.uri)) },
      isAcceptable: isPdf(file) ? startsAsPdf : () => true,
    });
  };

  const handleDownloadFile = async (file: RemoteFile): Promise<string | undefined> => {
    if (!isRemote(file)) return file.uri;
    Analytics.trackEvent({
      event_name: 'download link click',
      link_extension: isPdf(file) ? 'pdf' : 'csv',
      link_href: file.uri,
      link_name: file.name,
    });
    const name = sanitizeFileName(file.name) || 'document';
    const place = { owner, address: file.uri, name };
    const copy = isPdf(file) && !file.isChanging ? await findDocument(place) : undefined;
    if (copy && copy.size >= SMALLEST_PDF) return copy.uri;
    return performOnline({ onSuccess: () => download(file, place) });
  };

  const handleOpenFile = async (file: RemoteFile | undefined): Promise<void> => {
    if (!file) return;
    try {
      const path = await handleDownloadFile(file);
      if (!path) return;
      await viewDocument(path, {
        name: file.name,
        type: isPdf(file) ? 'application/pdf' : file.type,
        closeLabel: t('accessibility:Global.CloseModal'),
        onClose: () => setIsLoadingFile(false),
      });
    } catch (error) {
      setIsLoadingFile(false);
      setUserError({
        error,
        message: t('errors:ImagePicker.OpenPdf'),
        tracking: { topic: 'failed to open pdf' },
        retryAction: () => void handleOpenFile(file),
      });
    }
  };

  return { handleOpenFile, isLoadingFile };
}
