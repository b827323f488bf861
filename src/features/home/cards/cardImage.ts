import type { ImageSourcePropType } from 'react-native';
import { isImageUrl } from '@/app/links/fileNames';
import type { ImageAsset } from '@/theme/illustrations/pictures';

export type CardImage = string | ImageAsset | null;

/** An address, or a picture that comes with the app. */
export const toImageSource = (image: CardImage | undefined): ImageSourcePropType | undefined =>
  isImageUrl(image) ? { uri: image } : ((image ?? undefined) as ImageSourcePropType | undefined);
