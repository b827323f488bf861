import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import { type GoBackHandler, useGoBackEffect } from '@/navigation/header/useGoBackEffect';
import { useNavHeader } from '@/navigation/header/useNavHeader';
import { useBackButton } from '@/ui/useBackButton';

type Options = {
  canNavigateBack: boolean;
  /** Called when the screen goes, for whatever reason. */
  onGoBack?: () => void;
};

/** Keeps customers with a session that needs them. What leads on to another screen still does. */
export function useBlockBackNavigation({ canNavigateBack, onGoBack }: Options) {
  const navigation = useNavigation();
  useNavHeader(useMemo(() => ({ showBackButton: canNavigateBack }), [canNavigateBack]));
  useLayoutEffect(
    () => navigation.setOptions({ gestureEnabled: canNavigateBack }),
    [navigation, canNavigateBack],
  );
  // The system's button, and the browser's, which doesn't say that it goes back.
  useBackButton(!canNavigateBack, () => navigation.isFocused() && 'stays');

  const handler: GoBackHandler = (leave, actionType) => {
    const isWayBack = actionType === 'GO_BACK' || actionType === 'POP';
    if (isWayBack && !canNavigateBack) return;
    onGoBack?.();
    leave();
  };
  useGoBackEffect(!canNavigateBack || onGoBack ? handler : undefined);
}
