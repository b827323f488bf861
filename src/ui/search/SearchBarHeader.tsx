import { useEffect, useRef, type RefObject } from 'react';
import { Platform, View, type TextInputInstance } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { CloseButton } from '../buttons/CloseButton';
import { HeaderNavigationButtons, type NavigationButton } from './HeaderNavigationButtons';
import { ScanButton } from './ScanButton';
import { SearchField, type SearchFieldProps } from './SearchField';

export type SearchBarHeaderProps = Omit<SearchFieldProps, 'leading' | 'trailing' | 'ref'> & {
  /** Of the field, for who leads back to it. */
  fieldRef?: RefObject<TextInputInstance | null>;
  onChangeText: (text: string) => void;
  onClear?: () => void;
  enableBarcodeScan?: boolean;
  handleBarcodeScan?: () => void;
  scanButtonAccessibilityLabel?: string;
  scanButtonAccessibilityHint?: string;
  /** To the right of the field; empty places are skipped. */
  navigationButtons?: readonly (NavigationButton | null | undefined | false)[];
};

/** The search field in a screen's header. It stays focused as long as its text changes, whoever changes it. */
export function SearchBarHeader({
  fieldRef,
  value = '',
  onChangeText,
  onClear,
  enableBarcodeScan = false,
  handleBarcodeScan,
  scanButtonAccessibilityLabel,
  scanButtonAccessibilityHint,
  navigationButtons = [],
  containerStyle,
  inputContainerStyle,
  ...props
}: SearchBarHeaderProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const ownRef = useRef<TextInputInstance>(null);
  const field = fieldRef ?? ownRef;
  const hasText = value !== '';
  const showsScanButton = !hasText && enableBarcodeScan;

  useEffect(() => {
    if (value !== '') field.current?.focus();
  }, [field, value]);

  const clear = () => {
    onClear?.();
    // The pressed button goes away, and a browser would take the keyboard's place in the page with it.
    if (Platform.OS === 'web') field.current?.focus();
  };
  return (
    <View style={styles.row}>
      <View style={styles.fieldRow}>
        <SearchField
          maxLength={120}
          {...props}
          ref={field}
          value={value}
          onChange={({ nativeEvent }) => {
            // Text that comes while nobody types, from a restored field for instance, is no search.
            if (field.current?.isFocused() !== false) onChangeText(nativeEvent.text);
          }}
          containerStyle={[styles.container, containerStyle]}
          inputContainerStyle={[styles.box, showsScanButton && styles.joined, inputContainerStyle]}
          trailing={
            hasText && (
              <CloseButton
                accessibilityLabel={t('accessibility:Global.Search.Clear')}
                onClose={clear}
                style={styles.clear}
              />
            )
          }
        />
        {showsScanButton && (
          <ScanButton
            accessibilityLabel={scanButtonAccessibilityLabel}
            accessibilityHint={scanButtonAccessibilityHint}
            onPress={handleBarcodeScan}
          />
        )}
      </View>
      <HeaderNavigationButtons navigationButtons={navigationButtons.filter((button) => !!button)} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  fieldRow: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  container: { flex: 1 },
  box: { paddingHorizontal: spacing.xs },
  joined: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  clear: { marginRight: spacing.s },
}));
