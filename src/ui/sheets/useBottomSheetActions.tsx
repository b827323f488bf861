/*
 * Gives a screen the sheet actions from the context, with the screen's theme name filled in and a
 * shortcut for plain texts. Both ways of showing a sheet end in the context's showBottomSheet; the
 * shortcut first wraps its title and description in an InformationBlock.
 */
import { use, useMemo } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import {
  BottomSheetActionsContext,
  type BottomSheetActions,
  type BottomSheetOptions,
  type BottomSheetRequest,
} from './bottomSheetContexts';

type Information = { title: string; description: string };

/** Sheets asked for here are drawn in the brand of the caller's screen. */
export function useBottomSheetActions() {
  const actions = use(BottomSheetActionsContext);
  if (!actions) {
    throw new Error('useBottomSheetActions must be used within BottomSheetActionsContext');
  }
  const { themeName } = useThemedStyles();

  return useMemo(() => {
    // The caller's options come last, so a themeName among them wins over that of the screen.
    const showBottomSheet: BottomSheetActions['showBottomSheet'] = (request, options) =>
      actions.showBottomSheet(request, { themeName, ...options });
    const showInfoBottomSheet = (
      { title, description, ...request }: Information & Omit<BottomSheetRequest, 'component'>,
      options?: BottomSheetOptions,
    ) => {
      const component = <InformationBlock title={title} description={description} />;
      showBottomSheet({ component, ...request }, options);
    };
    // The context's actions are spread first, so that the themed showBottomSheet replaces theirs;
    // what else they offer passes through unchanged.
    return { ...actions, showBottomSheet, showInfoBottomSheet };
  }, [actions, themeName]);
}

function InformationBlock({ title, description }: Information) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.information}>
      <Text.Header5>{title}</Text.Header5>
      <Text.Body>{description}</Text.Body>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  information: { gap: spacing.s, paddingHorizontal: spacing.l, paddingVertical: spacing.m },
}));
