import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { FormInput, type FormInputProps } from '@/ui/forms/FormInput';

type QuantityInputProps = Pick<
  FormInputProps,
  | 'value'
  | 'onChangeText'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'keyboardType'
  | 'returnKeyType'
>;

/** The bare field for a quantity; what stands around it draws the box. */
export function QuantityInput(props: QuantityInputProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <FormInput
      {...props}
      accessibilityLabel={t('Global.ProductSearch.QuantityPicker.Title')}
      accessibilityLiveRegion="polite"
      maxLength={6}
      selectTextOnFocus
      style={styles.field}
      inputContainerStyle={styles.box}
      inputStyle={styles.text}
    />
  );
}

const themedStyles = ThemedStyleSheet.create(() => ({
  field: { flex: 1, marginTop: 0, marginHorizontal: 0 },
  box: { paddingHorizontal: 0, borderWidth: 0, backgroundColor: 'transparent' },
  text: {
    minHeight: 0,
    marginLeft: 0,
    paddingLeft: 0,
    marginRight: 0,
    paddingRight: 0,
    textAlign: 'center',
  },
}));
