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
import { takePhoto } from './photoCamera.web';

export type { CameraLabels, PhotoSource, PickedFile } from './pickedFile';

/** Phones and tablets bring their own camera app, which may open only while nothing else is asked. */
export const getPhotoPermission = (source: PhotoSource): Permission =>
  source === 'camera' && isComputer() ? cameraPermission : photoLibraryPermission;

const isComputer = () => !matchMedia('(pointer: coarse)').matches;

export async function pickPhoto(
  source: PhotoSource,
  labels: CameraLabels,
): Promise<PickedFile | null> {
  if (source === 'camera' && isComputer()) {
    const photo = await takePhoto(labels);
    return photo && { ...(await shrink(photo)), name: asJpegName('') };
  }
  const file = await chooseFile('image/*', source === 'camera');
  return file && { ...(await shrink(file)), name: asJpegName(file.name) };
}

export async function pickPdf(): Promise<PickedFile | null> {
  const file = await chooseFile(PDF);
  if (!file) return null;
  // The dialog of a browser offers all other files too.
  if (file.type !== PDF) throw new Error('The chosen file is no PDF');
  return { uri: URL.createObjectURL(file), name: file.name, type: PDF, size: file.size };
}

/** Has to be called soon after the click: browsers open no dialog that nobody asked for. */
function chooseFile(accept: string, fromCamera = false): Promise<File | null> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = accept;
  // Phones and tablets then open their camera.
  if (fromCamera) input.capture = 'environment';
  input.hidden = true;
  // A browser forgets a field that is nowhere, and with it the choice.
  document.body.append(input);
  return new Promise<File | null>((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0] ?? null));
    input.addEventListener('cancel', () => resolve(null));
    input.click();
  }).finally(() => input.remove());
}

/** Draws the photo anew, which also leaves out where and when it was taken. */
async function shrink(photo: ImageBitmapSource): Promise<Omit<PickedFile, 'name'>> {
  const picture = await createImageBitmap(photo);
  const scale = scaleOf(picture);
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(picture.width * scale);
  canvas.height = Math.round(picture.height * scale);
  const context = canvas.getContext('2d')!;
  // A JPEG has no transparency: it would turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.drawImage(picture, 0, 0, canvas.width, canvas.height);
  picture.close();
  const small = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, 'image/jpeg', PHOTO.quality),
  );
  if (!small) throw new Error('The browser can’t draw this photo');
  return { uri: URL.createObjectURL(small), type: 'image/jpeg', size: small.size };
}
