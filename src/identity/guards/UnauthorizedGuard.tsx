import type { ComponentType } from 'react';
import { ThemeProvider } from '@/theme/ThemeProvider';
import type { ThemeName } from '@/theme/colorSets';
import { illustrationsRestrictionNotLoggedIn } from '@/theme/illustrations/pictures';
import { useIsUserRegistered } from '../session/authAccessors';
import { CustomGuard, type GuardProps } from './CustomGuard';

/** For customers with an account. */
export function UnauthorizedGuard(props: GuardProps) {
  const isRegistered = useIsUserRegistered();
  return (
    <CustomGuard
      {...props}
      visible={!isRegistered}
      image={illustrationsRestrictionNotLoggedIn}
      buttons={['login', 'register']}
    />
  );
}

type ScreenProps = { route: { params?: object } };

/** A screen behind the guard, in the brand's colours when its route names one. */
export function ThemedUnauthorizedGuard<Props extends ScreenProps>(
  Screen: ComponentType<Props>,
  guardProps: Omit<GuardProps, 'children'>,
) {
  return function GuardedScreen(props: Props) {
    const { themeName } = (props.route.params ?? {}) as { themeName?: ThemeName };
    const content = (
      <UnauthorizedGuard {...guardProps}>
        <Screen {...props} />
      </UnauthorizedGuard>
    );
    // Without a name the provider would put the app's own colours over those of the surrounding brand.
    return themeName ? <ThemeProvider theme={themeName}>{content}</ThemeProvider> : content;
  };
}
