/** Phones move a screen reader's attention to a new screen by themselves. */
export const isFocusLost = () => false;
