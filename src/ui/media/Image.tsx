import { type ComponentProps, useEffect, useRef, useState } from 'react';
import { Image as NativeImage } from 'react-native';
import { useInternetStatus } from '@/app/internet/InternetStatusProvider';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export type ImageProps = ComponentProps<typeof NativeImage>;

/** The app's own pictures come at their natural size; `style` may give them another. */
export function Image({ onError, ...props }: ImageProps) {
  const { attempt, noteFailure } = useAnotherTry();
  return (
    <NativeImage
      key={attempt}
      {...accessibilityProps(props, 'img')}
      onError={(event) => {
        noteFailure();
        onError?.(event);
      }}
    />
  );
}

/** What didn't come is asked for once more when the connection is back: the system tries only once. */
function useAnotherTry() {
  const { isInternetReachable } = useInternetStatus();
  const hasFailed = useRef(false);
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (!isInternetReachable || !hasFailed.current) return;
    hasFailed.current = false;
    setAttempt((count) => count + 1);
  }, [isInternetReachable]);
  return { attempt, noteFailure: () => void (hasFailed.current = true) };
}
