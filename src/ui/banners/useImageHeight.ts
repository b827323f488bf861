import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { COLUMN_WIDTH } from '@/theme/column';

/** How high a picture from the web is when it fills the column. 0 until that is known. */
export function useImageHeight(imageUrl: string, maxImageHeight = Infinity) {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    let isCurrent = true;
    const fail = () => {
      if (isCurrent && maxImageHeight < Infinity) setHeight(maxImageHeight);
    };
    const succeed = (imageWidth: number, imageHeight: number) => {
      // A drawing without a size of its own reports none.
      if (!(imageWidth > 0)) fail();
      else if (isCurrent)
        setHeight(Math.min((imageHeight * COLUMN_WIDTH) / imageWidth, maxImageHeight));
    };
    Image.getSize(imageUrl, succeed, fail);
    return () => {
      isCurrent = false;
    };
  }, [imageUrl, maxImageHeight]);
  return height;
}
