/*
 * Offers a bottom sheet with the sources a file can come from, and hands the picked file to the
 * caller's onPick. The hook itself shows nothing: it returns a function that opens the sheet, and
 * a chosen source closes the sheet, clears earlier errors and starts its own fetch. A photo needs
 * a granted permission first, and a refusal leads to an alert about the device settings instead. A
 * PDF skips that step, but has to pass a size limit and a name check.
 */
import { validatePermission } from '@/app/device/usePermission';
import { isPermissionGranted } from '@/app/device/permissionTests';
import { useClearUserErrors, useSetUserError } from '@/app/store/useUserError';
import { sanitizeFileName } from '@/app/text/sanitizeFileName';
import { useTranslation } from '@/i18n/useTranslation';
import { canOpenAppSettings, openAppSettings } from '@/platform/appSettings';
import {
  getPhotoPermission,
  type PhotoSource,
  type PickedFile,
  pickPdf,
  pickPhoto,
} from '@/platform/filePicker';
import { useAlert } from '@/ui/alerts/useAlert';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { FilePickMenuTitle } from './FilePickMenuTitle';

/**
 * Holds for PDFs only; photos are not measured here. A size of exactly 2,500,000 still passes,
 * 2,500,001 does not.
 */
const LARGEST_PDF = 2_500_000;

/**
 * The name is the ending of translation keys, both for the alert after a refusal and for the error
 * message, so it has to match the keys there.
 */
const SOURCES = {
  camera: { name: 'Camera', permission: 'camera', topic: 'failed to open camera' },
  library: { name: 'PhotoRoll', permission: 'files', topic: 'failed to open photo library' },
} as const;

type FilePickMenuOptions = { allowsPdf?: boolean; onPick: (file: PickedFile) => void };

/** Asks where the photo or document comes from, and fetches it from there. */
export function useFilePickMenu({ allowsPdf = false, onPick }: FilePickMenuOptions) {
  const { t } = useTranslation();
  const { showBottomSheet, closeBottomSheet } = useBottomSheetActions();
  const showSettingsAlert = useSettingsAlert();
  const setUserError = useSetUserError();
  const clearErrors = useClearUserErrors();

  async function addPhoto(source: PhotoSource) {
    const { name, permission, topic } = SOURCES[source];
    if (!isPermissionGranted(await validatePermission(getPhotoPermission(source), permission)))
      return showSettingsAlert(name);
    try {
      const photo = await pickPhoto(source, {
        take: t('GlobalComponents.ImagePicker.MenuCardTitle.Camera'),
        close: t('GlobalComponents.ImagePicker.MenuCardTitle.Cancel'),
      });
      // No photo is not a failure: nothing is reported and onPick is not called, so whatever the
      // caller already holds stays.
      if (photo) onPick(photo);
    } catch (error) {
      setUserError({ error, message: t(`errors:ImagePicker.${name}`), tracking: { topic } });
    }
  }

  async function addPdf() {
    try {
      const pdf = await pickPdf();
      if (!pdf) return;
      // A size that is not given counts as Infinity, so such a file is refused as too large.
      const { size = Infinity } = pdf;
      if (size > LARGEST_PDF) {
        setUserError({
          error: {},
          message: t('errors:ImagePicker.FileSize'),
          tracking: { topic: 'imagepicker file is too large' },
        });
        return;
      }
      // The cleaned name replaces the picked one. If nothing is left of it, the error lands in the
      // catch below and onPick is never reached.
      const name = sanitizeFileName(pdf.name);
      if (!name) throw new Error('Invalid name: empty');
      onPick({ ...pdf, name });
    } catch (error) {
      setUserError({ error, tracking: { topic: 'file picker failed' } });
    }
  }

  const choice = (name: 'Camera' | 'PhotoRoll' | 'Pdf', add: () => Promise<void>) => ({
    title: t(`GlobalComponents.ImagePicker.MenuCardTitle.${name}`),
    // The errors are cleared before the fetch starts, so that one raised by the fetch itself stays
    // visible.
    onPress() {
      closeBottomSheet();
      // What was wrong with another file is out of date.
      clearErrors();
      // At once: a browser opens its dialogs only right after a click.
      void add();
    },
  });
  // By default the sheet has three entries: camera, photo library and cancel. With allowsPdf the
  // PDF comes third and cancel fourth.
  return () =>
    showBottomSheet({
      menuItems: [
        choice('Camera', () => addPhoto('camera')),
        choice('PhotoRoll', () => addPhoto('library')),
        ...(allowsPdf ? [choice('Pdf', addPdf)] : []),
        {
          title: t('GlobalComponents.ImagePicker.MenuCardTitle.Cancel'),
          onPress: closeBottomSheet,
        },
      ],
      props: { draggable: false, HeaderComponent: <FilePickMenuTitle allowsPdf={allowsPdf} /> },
    });
}

/** Only the settings of the device can still give what was refused. */
function useSettingsAlert() {
  const { t } = useTranslation();
  const showAlert = useAlert();
  return (name: 'Camera' | 'PhotoRoll') => {
    // Where the app can't open the settings this button is left out, and the alert has only its
    // cancel button.
    const openSettings = {
      text: t('GlobalComponents.ImagePicker.PermissionRequest.AlertPrimaryButton'),
      onPress: () => void openAppSettings(),
    };
    showAlert({
      icon: 'error',
      title: t(`GlobalComponents.ImagePicker.PermissionRequest.AlertTitle.${name}`),
      description: t('GlobalComponents.ImagePicker.PermissionRequest.AlertBodyCopy'),
      buttons: [
        ...(canOpenAppSettings ? [openSettings] : []),
        {
          text: t('GlobalComponents.ImagePicker.PermissionRequest.AlertSecondaryButton'),
          style: 'cancel',
        },
      ],
      tracking: { topic: 'Open image picker permission settings' },
    });
  };
}
