/** What phones need of the gesture library where no finger moves anything yet. In browsers plain views do. */
export {
  GestureHandlerRootView as GestureRoot,
  ScrollView as GestureScrollView,
} from 'react-native-gesture-handler';
