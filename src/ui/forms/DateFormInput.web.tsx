import { useId, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View, type BlurEvent } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { FontStyles } from '@/theme/fontStyles';
import { useTextMagnification } from '@/theme/useTextMagnification';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { memoControl } from '../memoControl';
import { Text } from '../text/Text';
import { getToday, readAnyDay, readDateFieldText, toDateFieldText } from './calendarDate';
import { dateFieldStyles } from './dateFieldStyles';
import { DATE_FORMAT, type DateFormInputProps } from './dateFormInputProps';
import { FieldBox } from './FieldBox';
import { LabelledField } from './LabelledField';

/**
 * The browser's own date field, which can be typed into and has a calendar. It writes dates in the browser's way,
 * so the app's own writing covers it as long as nobody is in it.
 */
export const DateFormInput = memoControl(function DateFormInput({
  ref,
  label,
  subLabel,
  isError,
  disabled,
  editable = true,
  value,
  onChange,
  onBlur,
  placeholder = formatDate(getToday(), { format: DATE_FORMAT }),
  minimumDate,
  maximumDate,
  takesMistakes = false,
  accessibilityLabel = label,
  testID = 'dateFormInput',
  style,
  ...props
}: DateFormInputProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const dateField = useThemedStyles(dateFieldStyles).styles.field;
  const magnification = useTextMagnification();
  const subLabelId = useId();
  const field = useFieldHandle(ref);
  const [typed, setTyped] = useState<string>();
  const isFocused = typed !== undefined;
  const valueBefore = useRef(value);

  // What the browser shows of it says more than an example would.
  const isHalf = value !== undefined && !toDateFieldText(value);
  const min = toDateFieldText(minimumDate);
  const max = toDateFieldText(maximumDate);
  const read = (text: string) =>
    (!min || text >= min) && (!max || text <= max) ? readDateFieldText(text) : undefined;
  const type = (text: string) => {
    setTyped(text);
    const date = takesMistakes ? readAnyDay(text) : read(text);
    if (date) onChange?.(date);
  };
  const leave = () => {
    setTyped(undefined);
    const { current: before } = valueBefore;
    // Day and month have counted already, with the year of the old date.
    if (!takesMistakes && before && value !== before && !read(typed ?? '')) onChange?.(before);
  };
  return (
    <LabelledField
      {...{ label, subLabel, subLabelId, isError, testID }}
      containerStyle={props.containerStyle}
      labelStyle={props.labelStyle}
      subLabelStyle={props.subLabelStyle}
      style={[dateField, style]}
    >
      <FieldBox isFocused={isFocused} isError={isError} style={props.inputContainerStyle}>
        <input
          ref={field}
          type="date"
          aria-label={accessibilityLabel}
          aria-describedby={subLabel ? subLabelId : undefined}
          aria-invalid={isError || undefined}
          data-testid={testID}
          disabled={disabled}
          readOnly={!editable}
          min={min}
          max={max || LATEST}
          value={typed ?? toDateFieldText(value)}
          onChange={(event) => type(event.target.value)}
          onClick={(event) => openCalendar(event.currentTarget)}
          onFocus={() => {
            valueBefore.current = value;
            setTyped(toDateFieldText(value));
          }}
          onBlur={(event) => {
            leave();
            onBlur?.(event as unknown as BlurEvent);
          }}
          style={{
            boxSizing: 'border-box',
            width: '100%',
            minWidth: 0,
            minHeight: theme.metrics.gridSize * 6,
            padding: `0 ${theme.spacing.m}px`,
            border: 0,
            outline: 0,
            background: 'transparent',
            color: theme.colors.colorNeutral900,
            colorScheme: isDark ? 'dark' : 'light',
            fontFamily: FontStyles.fontStyleBody.fontFamily,
            fontSize: FontStyles.fontStyleBody.fontSize * magnification,
          }}
        />
        {!isFocused && !isHalf && (
          <View aria-hidden style={styles.cover}>
            <Text.Body numberOfLines={1} style={(!value || disabled) && styles.placeholder}>
              {formatDate(value, { format: DATE_FORMAT }) || placeholder}
            </Text.Body>
          </View>
        )}
      </FieldBox>
    </LabelledField>
  );
});

/** As on phones, a touch anywhere in the field is enough. */
function openCalendar(field: HTMLInputElement) {
  try {
    field.showPicker();
  } catch {
    // Older browsers open it by its sign alone.
  }
}

/** Without a latest day, browsers leave room for years of six digits. */
const LATEST = '9999-12-31';

/** Screens hold on to this field as to any other of the kit. */
function useFieldHandle(ref: DateFormInputProps['ref']) {
  const field = useRef<HTMLInputElement>(null);
  useImperativeHandle(ref as Ref<unknown>, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => document.activeElement === field.current,
  }));
  return field;
}

const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  cover: {
    ...StyleSheet.absoluteFill,
    margin: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.m,
    borderRadius: borderRadius.m,
    backgroundColor: colors.colorNeutral000,
    pointerEvents: 'none',
  },
  placeholder: { color: colors.colorNeutral500 },
}));
