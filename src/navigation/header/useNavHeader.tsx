import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo } from 'react';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import { type HeaderOptions, NavHeader, type NavHeaderProps } from './NavHeader';

type OwnProps = Partial<Omit<NavHeaderProps, 'options'>>;

export function useNavTitle(headerTitle: string) {
  const navigation = useNavigation();
  // The browser's window is named after the screen's title.
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle, title: headerTitle }),
    [navigation, headerTitle],
  );
}

/** Keep the record the same while nothing in it changes: each new one draws the header again. */
export function useNavHeader(props: OwnProps) {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      header: ({ options }: { options: HeaderOptions }) => (
        <NavHeader options={options} {...props} />
      ),
    });
  }, [navigation, props]);
}

/** Keep the list the same while nothing in it changes. */
export function useNavButtons(navButtons: HeaderNavButton[], props?: OwnProps) {
  useNavHeader(useMemo(() => ({ navButtons, ...props }), [navButtons, props]));
}
