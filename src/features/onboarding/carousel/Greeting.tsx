import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Metrics } from '@/theme/metrics';
import type { ThemeName } from '@/theme/colorSets';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Portal } from '@/ui/portal/Portal';
import { useModalFocus } from '@/ui/sheets/useModalFocus';
import { useBackButton } from '@/ui/useBackButton';

type Props = { theme: ThemeName; shouldAnimate: boolean; onBack: () => void; children: ReactNode };

/** A page over the whole app, the tabs included, that belongs to the screen below it. */
export function Greeting({ theme, shouldAnimate, onBack, children }: Props) {
  // Above the app nobody would know which screen "back" leaves.
  const navigation = useContext(NavigationContext);
  return (
    <Portal>
      <NavigationContext value={navigation}>
        <ThemeProvider theme={theme}>
          <Page shouldAnimate={shouldAnimate} onBack={onBack}>
            {children}
          </Page>
        </ThemeProvider>
      </NavigationContext>
    </Portal>
  );
}

function Page({ shouldAnimate, onBack, children }: Omit<Props, 'theme'>) {
  const { layer, dialog } = useModalFocus({ isActive: true, isShown: true });
  useBackButton(true, () => {
    onBack();
    return true;
  });
  return (
    <View ref={layer} style={StyleSheet.absoluteFill}>
      <Animated.View
        ref={dialog}
        {...accessibilityProps({ role: 'dialog', accessibilityViewIsModal: true })}
        tabIndex={-1}
        style={[StyleSheet.absoluteFill, shouldAnimate && SLIDE_IN]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const SLIDE_IN = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: Metrics.width }] },
    to: { transform: [{ translateX: 0 }] },
  }),
  animationDuration: 250,
} as const;
