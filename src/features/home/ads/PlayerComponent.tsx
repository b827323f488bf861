/*
 * Fetches a banner's media file and draws it as an image or a looping film at a fixed aspect
 * ratio. The file name in the address decides which of the two it is; while the file is on its way
 * an empty view of the same shape holds the place. A failed fetch, or a name of neither kind,
 * leaves nothing.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { isImageFile, isVideoFile } from '@/app/links/fileNames';
import { createLogger } from '@/app/logging/logger';
import { sanitizeFileName } from '@/app/text/sanitizeFileName';
import { fetchMediaFile } from '@/platform/mediaFile';
import { drawLater } from '@/ui/drawLater';
import { Image } from '@/ui/media/Image';

const logger = createLogger('🎥 BannerVideo');

/** Films are rare, and their player is large. */
const LoopingVideo = drawLater(() =>
  import('@/platform/LoopingVideo').then((file) => file.LoopingVideo),
);

type Size = { width?: number; height?: number };
type Props = { sourceUrl: string; originalAssetSize: Size };

/** A picture or a film as wide as there is room. It has its place from the beginning, and none if it can't be had. */
export function PlayerComponent({ sourceUrl, originalAssetSize }: Props) {
  const isStill = useA11yStore((device) => device.reduceMotionEnabled);
  const { uri, isLoadingUri } = useCachedMediaBannerAssets(sourceUrl);
  const name = getFileName(sourceUrl);
  const isImage = isImageFile(name);
  if ((!uri && !isLoadingUri) || !(isImage || isVideoFile(name))) return null;

  const style = { aspectRatio: getAspectRatio(originalAssetSize) };
  if (!uri) return <View style={style} />;
  if (isImage) return <Image source={{ uri }} resizeMode="cover" style={style} />;
  return (
    <View style={style}>
      <LoopingVideo
        uri={uri}
        isPaused={isStill}
        style={style}
        onError={() =>
          logger.warn(
            `Something went wrong when playing the video on the media selling banner: ${sourceUrl}`,
          )
        }
      />
    </View>
  );
}

/**
 * 320 by 80 gives 4; a missing or zero side gives the same 4, so there is no division by zero.
 */
const getAspectRatio = ({ width, height }: Size) => (width && height ? width / height : 4);

const getFileName = (address: string) =>
  sanitizeFileName(address.slice(address.lastIndexOf('/') + 1));

function useCachedMediaBannerAssets(address: string) {
  const [file, setFile] = useState<{ address: string; uri?: string }>();
  useEffect(() => {
    let isCurrent = true;
    // Tied to the effect's own address: an answer that arrives after a change of address or after
    // unmounting is dropped. A failed fetch reports no uri, which ends the loading too.
    const tell = (uri?: string) => {
      if (isCurrent) setFile({ address, uri });
    };
    fetchMediaFile(address, getFileName(address)).then(tell, () => tell());
    return () => {
      isCurrent = false;
    };
  }, [address]);
  // Derived, not stored, so a new address counts as loading in its very first drawing, before the
  // effect runs, and the old file's uri isn't shown for it.
  const isLoadingUri = file?.address !== address;
  return { uri: isLoadingUri ? undefined : file.uri, isLoadingUri };
}
