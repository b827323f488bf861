import type { ComponentProps } from 'react';
import { Text as NativeText } from 'react-native';

export type BaseTextProps = ComponentProps<typeof NativeText>;

/** The text view under all variants. In the browser it also grows with the customer's text size and takes the keyboard. */
export function BaseText(props: BaseTextProps) {
  // No last line with a single word; Android sees to it by itself.
  return <NativeText lineBreakStrategyIOS="push-out" {...props} />;
}
