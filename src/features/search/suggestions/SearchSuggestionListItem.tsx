/*
 * Draws one suggestion as a pressable row, with the pieces that splitByTerm marks as matches in
 * the medium body style. For 'halfvolle melk' and the term 'melk' only the second piece stands
 * out.
 */
import { Keyboard } from 'react-native';
import { FontStyles } from '@/theme/fontStyles';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { splitByTerm } from './splitByTerm';
import { Text } from '@/ui/text/Text';

type SearchSuggestionListItemProps = {
  searchSuggestion: string;
  searchTerm: string;
  onItemPressed: (searchSuggestion: string) => void;
};

export function SearchSuggestionListItem({
  searchSuggestion,
  searchTerm,
  onItemPressed,
}: SearchSuggestionListItemProps) {
  const { colors } = useThemedStyles().theme;
  return (
    <ListItem
      bottomDivider
      accessibilityRole="button"
      onPress={() => {
        // The list around it keeps the keyboard open on handled taps, so the row has to close it
        // before it hands the suggestion on.
        Keyboard.dismiss();
        onItemPressed(searchSuggestion);
      }}
    >
      <ListItem.Icon source="FunctionalSearch" color={colors.colorNeutral500} />
      <ListItem.Content>
        <Text.Body>
          {splitByTerm(searchSuggestion, searchTerm).map(({ text, isMatch }, place) => (
            <Text.Body key={place} style={isMatch && FontStyles.fontStyleBodyMedium}>
              {text}
            </Text.Body>
          ))}
        </Text.Body>
      </ListItem.Content>
    </ListItem>
  );
}
