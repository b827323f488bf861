/**
 * What moves with the phone's keyboard. The browser has a side of its own for this file: there the
 * page makes room for the keyboard by itself.
 */
export {
  KeyboardAvoidingView,
  KeyboardAwareScrollView as KeyboardFollowingScrollView,
  KeyboardProvider,
} from 'react-native-keyboard-controller';
