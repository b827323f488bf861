import type { ComponentProps } from 'react';
import { Image as NativeImage } from 'react-native';
import { accessibilityProps } from '../accessibility/accessibilityProps';

export type ImageProps = ComponentProps<typeof NativeImage>;

/** The app's own pictures come at their natural size; `style` may give them another. */
export function Image(props: ImageProps) {
  return <NativeImage {...accessibilityProps(props, 'img')} />;
}
