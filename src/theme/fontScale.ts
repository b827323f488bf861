import { Dimensions } from 'react-native';

/** How much bigger than normal the customer wants texts: 1 is normal. */
export const readFontScale = () => Dimensions.get('window').fontScale;
