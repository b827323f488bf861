export { ScrollView as GestureScrollView, View as GestureRoot } from 'react-native';
