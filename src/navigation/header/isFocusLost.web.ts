/** The control that opened a screen is gone from the page, and the keyboard would start again from its top. */
export const isFocusLost = () =>
  document.activeElement === null || document.activeElement === document.body;
