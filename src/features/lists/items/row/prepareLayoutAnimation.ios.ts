import { LayoutAnimation } from 'react-native';
import type { ListRef } from '../body/ShoppingList';

/** The rows below slide into the place of one that leaves. */
export function prepareLayoutAnimation({ current }: ListRef) {
  current?.prepareForLayoutAnimationRender();
  LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
}
