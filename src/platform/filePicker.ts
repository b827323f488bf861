import { getDocumentAsync } from 'expo-document-picker';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import type { Permission } from './permissionResult';
import { cameraPermission, photoLibraryPermission } from './permissions';
import {
  asJpegName,
  type CameraLabels,
  PDF,
  PHOTO,
  type PhotoSource,
  type PickedFile,
  scaleOf,
} from './pickedFile';

export type { CameraLabels, PhotoSource, PickedFile } from './pickedFile';

/** What the customer has to allow before. */
export const getPhotoPermission = (source: PhotoSource): Permission =>
  source === 'camera' ? cameraPermission : photoLibraryPermission;

/** One photo as a JPEG that isn't too large to send; nothing when the customer thinks better of it. */
export async function pickPhoto(
  source: PhotoSource,
  _labels: CameraLabels,
): Promise<PickedFile | null> {
  const open = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await open({ mediaTypes: ['images'] });
  const [photo] = assets ?? [];
  if (!photo) return null;
  const name = photo.fileName ?? photo.uri.slice(photo.uri.lastIndexOf('/') + 1);
  return { uri: await shrink(photo.uri), name: asJpegName(name), type: 'image/jpeg' };
}

/** One PDF from the folders of the device; nothing when the customer thinks better of it. */
export async function pickPdf(): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: PDF });
  const [file] = assets ?? [];
  return file
    ? { uri: file.uri, name: file.name, type: file.mimeType ?? PDF, size: file.size }
    : null;
}

async function shrink(uri: string): Promise<string> {
  const photo = await ImageManipulator.manipulate(uri).renderAsync();
  const scale = scaleOf(photo);
  const small =
    scale === 1
      ? photo
      : await ImageManipulator.manipulate(photo)
          .resize({ width: Math.round(photo.width * scale) })
          .renderAsync();
  const saved = await small.saveAsync({ compress: PHOTO.quality, format: SaveFormat.JPEG });
  return saved.uri;
}
