import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** Give `onLayout` to the track: its width is 0 until it has been laid out. */
export function useTrackWidth() {
  const [trackWidth, setTrackWidth] = useState(0);
  const onLayout = useCallback(
    ({ nativeEvent }: LayoutChangeEvent) => setTrackWidth(nativeEvent.layout.width),
    [],
  );
  return { trackWidth, onLayout };
}
