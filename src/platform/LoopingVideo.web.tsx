import { type CSSProperties, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { LoopingVideoProps } from './LoopingVideo';

export function LoopingVideo({ uri, isPaused = false, onError, style }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    // A browser may refuse to begin by itself; the first picture stays then.
    if (isPaused) video.current?.pause();
    else void video.current?.play().catch(() => undefined);
  }, [isPaused]);
  return (
    <video
      ref={video}
      src={uri}
      loop
      muted
      playsInline
      aria-hidden
      onError={onError}
      style={{ width: '100%', objectFit: 'cover', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
