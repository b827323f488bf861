import { Dimensions } from 'react-native';

export const breakpoints = { tablet: 768 };

/** Read once: turning the device or resizing the window doesn't change the layout of this run. */
export const windowWidth = Dimensions.get('window').width;

export const isPhone = windowWidth < breakpoints.tablet;
