import { Easing } from 'react-native-reanimated';

/** Off at once, and slower and slower towards the end. */
export const SOFT_LANDING = Easing.bezier(0.165, 0.84, 0.44, 1);
