/** On phones a press leaves the keyboard's field only once it has reached its control. */
export const afterPress = (task: () => void) => task();
