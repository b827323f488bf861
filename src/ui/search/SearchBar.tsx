/*
 * Draws a search bar that is either a field to type in or one large button that leads to a search.
 * SearchBar picks the form from `capturePointerEvents` and hands the other props on to it. The
 * typing form keeps no text of its own: edits go out through `onChangeText`, and the bar goes on
 * showing `value` until its owner passes a new one. Both forms put their content into a SearchBox
 * and share one set of styles.
 */
import { View, type StyleProp, type TextStyle } from 'react-native';
import { isFunction } from '@/app/helpers/functions';
import { useTranslation } from '@/i18n/useTranslation';
import { FontStyles } from '@/theme/fontStyles';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { PressableArea } from '../buttons/PressableArea';
import { BaseText } from '../text/BaseText';
import { SearchBox } from './SearchBox';
import { SearchField, type SearchFieldProps } from './SearchField';

export type SearchBarProps = Omit<
  SearchFieldProps,
  'inputStyle' | 'leading' | 'trailing' | 'onPress'
> & {
  onClear?: () => void;
  /** Needs `capturePointerEvents`. */
  onPress?: () => void;
  showSearchIcon?: boolean;
  onPressSearchIcon?: () => void;
  /** Makes the whole bar one button that leads to a search: nothing can be typed here. */
  capturePointerEvents?: boolean;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
};

export function SearchBar({ capturePointerEvents = false, ...props }: SearchBarProps) {
  // The forms are separate components, so changing `capturePointerEvents` while the bar is shown
  // unmounts one and mounts the other, and a focused field loses its focus.
  return capturePointerEvents ? <SearchBarButton {...props} /> : <SearchBarField {...props} />;
}

/**
 * `onPress` is taken out here so that it doesn't reach the input with the remaining props. The
 * clear button shows for a non-empty `value` and only reports the press: the text goes when the
 * owner empties `value`. The search icon can be pressed only if `onPressSearchIcon` is a function,
 * and its button is then named by the placeholder.
 */
function SearchBarField({
  onClear,
  onPress: _onPress,
  showSearchIcon = false,
  onPressSearchIcon,
  onChangeText,
  containerStyle,
  style,
  ...props
}: SearchBarProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.frame}>
      <SearchField
        {...props}
        onChangeText={(text) => onChangeText?.(text)}
        containerStyle={[styles.container, containerStyle]}
        inputStyle={style}
        leading={
          showSearchIcon &&
          (isFunction(onPressSearchIcon) ? (
            <PressableArea
              fingerSized
              accessibilityRole="imagebutton"
              accessibilityLabel={props.placeholder}
              onPress={onPressSearchIcon}
            >
              <SearchIcon />
            </PressableArea>
          ) : (
            <SearchIcon />
          ))
        }
        trailing={
          Boolean(props.value) && (
            <CloseButton
              accessibilityRole="imagebutton"
              accessibilityLabel={t('accessibility:Global.Search.Clear')}
              onClose={() => onClear?.()}
              style={styles.clear}
            />
          )
        }
      />
    </View>
  );
}

/**
 * Uses only the props named here, so `onChangeText`, `onClear` and `onPressSearchIcon` have no
 * effect in this form. An empty `value` counts as none: with '' and the placeholder 'Find' it
 * shows 'Find' in the placeholder's colour. `style` comes last, so a colour in it wins over that
 * one too.
 */
function SearchBarButton({
  value,
  placeholder,
  onPress,
  showSearchIcon = false,
  accessibilityLabel,
  accessibilityHint,
  testID,
  containerStyle,
  inputContainerStyle,
  style,
}: SearchBarProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <PressableArea
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      testID={testID}
      onPress={onPress}
      style={styles.frame}
    >
      <SearchBox
        containerStyle={[styles.container, containerStyle]}
        inputContainerStyle={inputContainerStyle}
      >
        {showSearchIcon && <SearchIcon />}
        <BaseText numberOfLines={1} style={[styles.text, !value && styles.placeholder, style]}>
          {value || placeholder}
        </BaseText>
      </SearchBox>
    </PressableArea>
  );
}

function SearchIcon() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <Icon
      source="FunctionalSearch"
      color={theme.colors.colorNeutral500}
      style={styles.searchIcon}
    />
  );
}

/**
 * `text` has the same side padding as the input in SearchField, which keeps the words in the same
 * place in both forms.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  frame: { flex: 1 },
  container: { padding: gridSize * 2 },
  searchIcon: { marginLeft: gridSize },
  clear: { marginRight: spacing.sm },
  text: {
    ...FontStyles.fontStyleBody,
    flex: 1,
    paddingHorizontal: spacing.s,
    color: colors.colorNeutral900,
  },
  placeholder: { color: colors.colorNeutral500 },
}));
