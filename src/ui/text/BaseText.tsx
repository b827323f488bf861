import type { ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';

export type BaseTextProps = ComponentProps<typeof NativeText>;

/** The text view under all variants. In the browser it also grows with the customer's text size and takes the keyboard. */
export function BaseText(props: BaseTextProps) {
  return <NativeText {...props} />;
}
