import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type LoopingVideoProps = {
  uri: string;
  isPaused?: boolean;
  onError: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A film without sound that begins again at its end, and leaves other apps' sound alone. */
export function LoopingVideo({ uri, isPaused = false, onError, style }: LoopingVideoProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.loop = true;
    created.muted = true;
    created.audioMixingMode = 'mixWithOthers';
    created.keepScreenOnWhilePlaying = false;
  });
  useEffect(() => (isPaused ? player.pause() : player.play()), [isPaused, player]);
  const tellError = useEffectEvent(onError);
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => {
      if (status === 'error') tellError();
    });
    return () => subscription.remove();
  }, [player]);
  return <VideoView player={player} nativeControls={false} contentFit="cover" style={style} />;
}
