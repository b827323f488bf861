import { cloneElement, Fragment, type ReactElement } from 'react';
import { translateParts, type TextValues } from './engine';
import type { TextKey } from './textKey';
import { useTranslation } from './useTranslation';

type Props = {
  textKey: TextKey;
  values?: TextValues;
  /** The element for the words between <0> and </0>, then for <1>, and so on. */
  slots: ReactElement<{ children?: string }>[];
};

/** A text with styled or pressable words inside; goes into a text element. */
export function RichTranslation({ textKey, values, slots }: Props) {
  useTranslation();
  return translateParts(textKey, values).map(({ words, slot }, index) => {
    const element = slot === undefined ? undefined : slots[slot];
    return element ? (
      cloneElement(element, { key: index }, words)
    ) : (
      <Fragment key={index}>{words}</Fragment>
    );
  });
}
