import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  StyleSheet,
  View,
  type BlurEvent,
  type TextInputInstance,
  type ViewInstance,
} from 'react-native';
import { moveThroughRows, type RowKeyEvent } from '../accessibility/moveThroughRows';
import { memoControl } from '../memoControl';
import { ActivityIndicator } from '../states/ActivityIndicator';
import { useBackButton } from '../useBackButton';
import { isFocusStillIn } from './focusWithin';
import { FormInput, type FormInputProps } from './FormInput';
import { SuggestionList, SuggestionMessage } from './SuggestionList';

export type Suggestion = {
  /** Shown, and unique within a list. */
  label: string;
};

export type AutoSuggestInputProps<Item extends Suggestion> = Pick<
  FormInputProps,
  'label' | 'subLabel' | 'isError' | 'maxLength' | 'testID' | 'disabled' | 'keyboardType'
> & {
  ref?: Ref<TextInputInstance>;
  value?: string;
  onChangeText: (text: string) => void;
  onSelectItem: (item: Item) => void;
  onBlur: (event: BlurEvent) => void;
  suggestions?: readonly Item[];
  /** The caller is looking up suggestions. */
  isLoading?: boolean;
  emptyResultText?: string;
};

const SHORTEST_SEARCH = 2;
/**
 * In milliseconds. In a browser the field loses its focus before the press counts that took it: if the list went at
 * once, a button below it would move away from under the finger.
 */
const LONGEST_PRESS = 200;

/** A text field that offers what the caller has found for the text. Nothing is offered before the customer types. */
export const AutoSuggestInput = memoControl(function AutoSuggestInput<Item extends Suggestion>({
  value = '',
  onChangeText,
  onSelectItem,
  onBlur,
  suggestions = [],
  isLoading = false,
  emptyResultText,
  keyboardType = 'default',
  ref,
  ...props
}: AutoSuggestInputProps<Item>) {
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(ref, () => field.current!, []);
  const list = useRef<ViewInstance>(null);
  const [isChosen, setIsChosen] = useState(true);
  const [isFocused, setIsFocused] = useState(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasAnswer = isLoading || suggestions.length > 0 || Boolean(emptyResultText);
  const isOpen = !isChosen && isFocused && value.length >= SHORTEST_SEARCH && hasAnswer;

  const leave = (event: BlurEvent) => {
    // By keyboard, the focus goes from the field into its list and back.
    if (isFocusStillIn(event, field.current, list.current)) return;
    closing.current = setTimeout(() => setIsFocused(false), LONGEST_PRESS);
    onBlur(event);
  };
  const close = () => {
    setIsChosen(true);
    // The row that has the focus goes, and would take it along.
    if (!field.current?.isFocused()) field.current?.focus();
    return true;
  };
  useBackButton(isOpen, close);
  const select = (item: Item) => {
    close();
    onSelectItem(item);
  };
  const followKey = (event: RowKeyEvent) => {
    if (isOpen) moveThroughRows(event, list.current);
  };
  return (
    <>
      <FormInput
        {...props}
        ref={field}
        multiline
        // The browser's own list would lie over this one.
        autoComplete="off"
        keyboardType={keyboardType}
        value={value}
        onFocus={() => {
          clearTimeout(closing.current);
          setIsFocused(true);
        }}
        onBlur={leave}
        onKeyPress={followKey}
        onChangeText={(text) => {
          if (text === value) return;
          onChangeText(text);
          setIsChosen(false);
        }}
      />
      {isOpen && (
        <View ref={list} onBlur={leave} onKeyDown={followKey} style={styles.suggestions}>
          {isLoading ? (
            <ActivityIndicator />
          ) : suggestions.length > 0 ? (
            <SuggestionList
              accessibilityLabel={props.label}
              searchText={value}
              suggestions={suggestions}
              onSelect={select}
            />
          ) : (
            <SuggestionMessage text={emptyResultText} />
          )}
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({ suggestions: { zIndex: 1, marginVertical: 2 } });
