import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRequestRightOfAccess } from './useRequestRightOfAccess';

/** Requests the overview once more. Then the screen makes room for the one that says that it is being made. */
export function useAskAgain() {
  const navigation = useNavigation();
  return useRequestRightOfAccess(() =>
    navigation.dispatch(
      CommonActions.reset({ index: 0, routes: [{ name: 'RIGHT_OF_ACCESS_IN_PROGRESS' }] }),
    ),
  );
}
