/*
 * Brings a file from its address to the device's viewer or to sharing. Both go through `withCopy`,
 * which ends the opening before it, gets a path and hands it on; the path is the file's own, that
 * of a kept copy or that of a new download. The running opening is held as an `AbortController` in
 * a ref, and its signal tells after the waiting whether the result is still wanted.
 */
import { useEffect, useRef, useState } from 'react';
import { useOfflineToast } from '@/app/internet/useOfflineToast';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useBaseRequestHeaders } from '@/app/server/requestHeaders';
import { useSetUserError } from '@/app/store/useUserError';
import { sanitizeFileName } from '@/app/text/sanitizeFileName';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { usePlatformId } from '@/identity/session/authAccessors';
import { downloadDocument, findDocument, shareDocument, viewDocument } from '@/platform/documents';
import { isPdf, isRemote, type RemoteFile, startsAsPdf } from './remoteFile';
import { getTokenHeader } from './tokenHeader';

/** A PDF can't be shorter: what is, was cut off. */
const SMALLEST_PDF = 172;

/**
 * Opens documents of the server, and files of the device, in the viewer of the device. `isLoadingFile` lasts from
 * the start of a download until the customer closes the viewer. Who leaves the screen before the document has come
 * doesn't get it any more; where the screen waits with them, offer `cancelOpening`.
 */
export function useOpenFile() {
  const [isLoadingFile, setIsLoadingFile] = useState(false);
  const { appLanguage } = useAppLanguage();
  // This token dates from the last render and may have expired by the time of the download. It
  // would also go along to foreign addresses; `getTokenHeader` decides on both when the request is
  // made.
  const { authorization: _mayBeOld, ...headers } = useBaseRequestHeaders(appLanguage);
  const owner = usePlatformId() ?? '';
  const { performOnline } = useOfflineToast();
  const setUserError = useSetUserError();
  const { t } = useTranslation();

  // A ref, so that the cleanup on leaving reaches the latest opening and not that of the first
  // render.
  const opening = useRef<AbortController>(undefined);
  useEffect(() => () => opening.current?.abort(), []);
  const cancelOpening = () => {
    opening.current?.abort();
    setIsLoadingFile(false);
  };

  const download = async (
    file: RemoteFile,
    place: Parameters<typeof findDocument>[0],
    signal: AbortSignal,
  ) => {
    // Set here and not in `withCopy`: a kept copy or a file of the device opens without a loading
    // state.
    setIsLoadingFile(true);
    return downloadDocument({
      ...place,
      headers: { ...headers, ...(await getTokenHeader(file.uri)) },
      isAcceptable: isPdf(file) ? startsAsPdf : () => true,
      signal,
    });
  };

  const handleDownloadFile = async (
    file: RemoteFile,
    signal: AbortSignal,
  ): Promise<string | undefined> => {
    if (!isRemote(file)) return file.uri;
    Analytics.trackEvent({
      event_name: 'download link click',
      link_extension: isPdf(file) ? 'pdf' : 'csv',
      link_href: file.uri,
      link_name: file.name,
    });
    // Cleaning can leave nothing of a name, and the file needs one.
    const name = sanitizeFileName(file.name) || 'document';
    const place = { owner, address: file.uri, name };
    // Other types than PDF are downloaded each time.
    const copy = isPdf(file) && !file.isChanging ? await findDocument(place) : undefined;
    // A copy of 100 bytes is passed over and downloaded again; one of 172 will do.
    if (copy && copy.size >= SMALLEST_PDF) return copy.uri;
    // Looking for the copy takes time, and who left meanwhile shouldn't start a download.
    if (signal.aborted) return undefined;
    return performOnline({ onSuccess: () => download(file, place, signal) });
  };

  /** Tells the customer what went wrong, and offers to try again. */
  const withCopy = async (file: RemoteFile, use: (path: string) => Promise<unknown>) => {
    cancelOpening();
    // Each run keeps its own signal, because the next opening replaces the controller in the ref.
    const { signal } = (opening.current = new AbortController());
    try {
      const path = await handleDownloadFile(file, signal);
      if (path && !signal.aborted) await use(path);
    } catch (error) {
      // An abort can end the download with an error, which isn't to be told. The loading state is
      // left alone too, as it may already belong to a newer opening.
      if (signal.aborted) return;
      setIsLoadingFile(false);
      setUserError({
        error,
        message: t('errors:ImagePicker.OpenPdf'),
        tracking: { topic: 'failed to open pdf' },
        // With the same `use`, so a failed share is shared again and not opened.
        retryAction: () => void withCopy(file, use),
      });
    }
  };

  const handleOpenFile = async (file: RemoteFile | undefined): Promise<void> => {
    if (!file) return;
    await withCopy(file, (path) =>
      viewDocument(path, {
        name: file.name,
        type: typeOf(file),
        closeLabel: t('accessibility:Global.CloseModal'),
        onClose: () => setIsLoadingFile(false),
      }),
    );
  };

  const handleShareFile = (file: RemoteFile): Promise<void> =>
    withCopy(file, async (path) => {
      // Nothing here reports the end of sharing as `onClose` does for the viewer, so loading ends
      // once the file is there.
      setIsLoadingFile(false);
      await shareDocument(path, { name: file.name, type: typeOf(file) });
    });

  return { handleOpenFile, handleShareFile, cancelOpening, isLoadingFile };
}

/**
 * '.pdf' or 'com.adobe.pdf' becomes 'application/pdf'; 'image/png' stays as it is.
 */
const typeOf = (file: RemoteFile) => (isPdf(file) ? 'application/pdf' : file.type);
