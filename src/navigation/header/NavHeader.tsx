import { useNavigation } from '@react-navigation/native';
import type { ReactNode, Ref } from 'react';
import {
  useWindowDimensions,
  View,
  type StyleProp,
  type TextInstance,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityTextSize } from '@/theme/useAccessibilityTextSize';
import { HIDDEN_FROM_SCREEN_READERS } from '@/ui/accessibility/hiddenFromScreenReaders';
import { Header } from '@/ui/headers/Header';
import type { HeaderBannerProps } from '@/ui/headers/HeaderBanner';
import type { HeaderNavButton } from '@/ui/headers/HeaderNavButtons';
import { fitTitle } from './fitTitle';
import { useCanGoBack } from './useCanGoBack';
import { type GoBackHandler, useGoBackEffect } from './useGoBackEffect';
import { useNavScreenReaderFocus } from './useNavScreenReaderFocus';

/** What a header reads of the options that any stack gives its screens. */
export type HeaderOptions = { presentation?: string; headerTitle?: unknown; title?: string };

export type NavHeaderProps = {
  options: HeaderOptions;
  /** Wins over the title in the options. */
  title?: string;
  /** Without it the title is only heard, for instance where a search field stands in its place. */
  showTitle?: boolean;
  subtitle?: string;
  iconSource?: IconSource;
  navHeaderIconSize?: number;
  iconStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  headerChildContainerStyle?: StyleProp<ViewStyle>;
  backButtonStyle?: StyleProp<ViewStyle>;
  /** Wins over the cross of a modal. */
  backButtonIcon?: IconSource;
  backButtonColor?: string;
  showBackButton?: boolean;
  /** With it there is a back button even where there is nothing to go back to. */
  onBackPress?: () => void;
  /** Asked before the screen goes, whatever makes it go. */
  onBackHandler?: GoBackHandler;
  /** Stands after the title. */
  children?: ReactNode;
  navButtons?: HeaderNavButton[];
  banner?: HeaderBannerProps;
  divider?: boolean;
};

/** The top bar of every screen. A screen changes its own with `useNavTitle`, `useNavHeader` and `useNavButtons`. */
export function NavHeader({
  options,
  showTitle = true,
  divider = true,
  children,
  navButtons,
  subtitle,
  banner,
  style,
  ...props
}: NavHeaderProps) {
  const { styles } = useThemedStyles(themedStyles);
  const { top } = useSafeAreaInsets();
  const focusTarget = useNavScreenReaderFocus();
  useGoBackEffect(props.onBackHandler);

  const title = props.title || toText(options.headerTitle) || options.title || undefined;
  const shownTitle = showTitle ? title : undefined;
  const content =
    children || title ? (
      children
    ) : (
      <View {...HIDDEN_FROM_SCREEN_READERS} ref={focusTarget} style={styles.placeholder} />
    );

  return (
    <Header isScreenHeader style={[{ paddingTop: top }, style]} banner={banner} divider={divider}>
      <Header.Row style={styles.row}>
        <BackButton isModal={isModal(options)} {...props} />
        {title && !showTitle && (
          <Header.Title ref={focusTarget} style={styles.unseen}>
            {title}
          </Header.Title>
        )}
        {props.iconSource || shownTitle ? (
          <View style={[styles.titleContainer, props.headerChildContainerStyle]}>
            <View style={[styles.title, shownTitle !== undefined && styles.fill]}>
              {props.iconSource && (
                <Header.Icon
                  source={props.iconSource}
                  size={props.navHeaderIconSize}
                  style={props.iconStyle}
                  testID={makeTestID('headerIcon')}
                />
              )}
              {shownTitle && (
                <Title
                  ref={focusTarget}
                  text={shownTitle}
                  iconCount={1 + (props.iconSource ? 1 : 0) + (navButtons?.length ?? 0)}
                  style={props.titleStyle}
                />
              )}
            </View>
            {content}
          </View>
        ) : (
          content
        )}
        {Array.isArray(navButtons) && (
          <Header.NavButtons items={navButtons} style={styles.navButtons} />
        )}
      </Header.Row>
      {subtitle && (
        <Header.Row>
          <Header.Subtitle testID={makeTestID('headerSubtitle')} style={styles.subtitle}>
            {subtitle}
          </Header.Subtitle>
        </Header.Row>
      )}
    </Header>
  );
}

type TitleProps = {
  ref: Ref<TextInstance>;
  text: string;
  /** Beside it, the way back included. */
  iconCount: number;
  style?: StyleProp<TextStyle>;
};

function Title({ ref, text, iconCount, style }: TitleProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const { width } = useWindowDimensions();
  const { fontScale } = useAccessibilityTextSize();
  const { spacing, metrics } = theme;
  const room = width - 2 * spacing.m - iconCount * (spacing.l + 3 * metrics.gridSize);
  const { fontSize: size } = FontStyles.fontStyleHeader4;
  return (
    <Header.Title
      ref={ref}
      testID={makeTestID('headerTitle')}
      numberOfLines={2}
      style={[
        styles.titleText,
        { fontSize: fitTitle(text, { room: room / fontScale, size }) },
        style,
      ]}
    >
      {text}
    </Header.Title>
  );
}

type BackButtonProps = Pick<
  NavHeaderProps,
  'backButtonIcon' | 'backButtonColor' | 'backButtonStyle' | 'showBackButton' | 'onBackPress'
> & { isModal: boolean };

function BackButton({
  isModal: closes,
  backButtonIcon,
  backButtonColor,
  backButtonStyle,
  showBackButton = true,
  onBackPress,
}: BackButtonProps) {
  const navigation = useNavigation();
  const canGoBack = useCanGoBack();
  const { t } = useTranslation();
  if (!showBackButton || !(onBackPress || canGoBack)) return null;

  const icon = backButtonIcon ?? (closes ? 'FunctionalClose' : 'FunctionalBack');
  return (
    <Header.BackButton
      backButtonIcon={icon}
      // Heard as it is seen, whoever chose the cross.
      accessibilityLabel={t(
        icon === 'FunctionalClose'
          ? 'accessibility:Global.CloseModal'
          : 'accessibility:navButtons.back',
      )}
      accessibilityHint={t('accessibility:navButtons.backHint')}
      testID={makeTestID(closes && !backButtonIcon ? 'headerCloseButton' : 'headerBackButton')}
      color={backButtonColor}
      style={backButtonStyle}
      onPress={onBackPress ?? navigation.goBack}
    />
  );
}

const toText = (title: unknown) => (typeof title === 'string' ? title : undefined);
const isModal = ({ presentation }: HeaderOptions) => /modal/i.test(presentation ?? '');

const themedStyles = ThemedStyleSheet.create(({ metrics, spacing }) => ({
  // The same with and without a title, so that screens don't jump.
  row: { minHeight: 7 * metrics.gridSize },
  titleContainer: { flex: 1, flexDirection: 'row' },
  title: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  /** The bar grows with a second line, which narrow screens need. */
  titleText: { paddingVertical: spacing.s },
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
  /** Keeps the buttons at the end of the bar. */
  placeholder: { flex: 1, paddingVertical: spacing.l },
  navButtons: { alignSelf: 'center' },
  subtitle: { paddingBottom: spacing.m },
}));
