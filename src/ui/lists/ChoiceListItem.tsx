import { Platform, type StyleProp, type TextStyle, View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { HIDDEN_FROM_SCREEN_READERS } from '../accessibility/hiddenFromScreenReaders';
import { setInert } from '../accessibility/setInert';
import { RoundedCheckbox } from '../choices/RoundedCheckbox';
import { Text } from '../text/Text';
import { ListItem, type ListItemProps } from './ListItem';

type Props = Pick<ListItemProps, 'testID' | 'disabled' | 'topDivider' | 'bottomDivider'> & {
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  subtitle?: string;
  /** For screen readers: what the choice is about, unless the subtitle says it. */
  hint?: string;
  isOn: boolean;
  onToggle: () => void;
  mark?: 'switch' | 'checkbox';
  /** A link under the title. */
  moreInfo?: { text: string; onPress: () => void };
  /** In the place of the mark or, with large letters, below: for what can't be changed. */
  lockedText?: string;
};

/** A browser allows no link inside a control, so there only the mark is one. Phones read the row as a whole. */
const CAN_HOLD_LINKS = Platform.OS !== 'web';
const UNREAD: ListItemProps = { accessible: false, accessibilityRole: 'none', tabIndex: -1 };

/** One thing to switch on or off. The whole row takes the press. */
export function ChoiceListItem({
  title,
  titleStyle,
  subtitle,
  hint = subtitle ?? '',
  isOn,
  onToggle,
  mark = 'switch',
  moreInfo,
  lockedText,
  disabled = false,
  ...row
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const isReadWhole = !moreInfo || CAN_HOLD_LINKS;
  const control = {
    accessibilityRole: mark,
    accessibilityLabel: title,
    accessibilityHint: hint,
    accessibilityState: { checked: isOn, disabled: disabled || lockedText !== undefined },
  };
  const wholeRow: ListItemProps = {
    ...control,
    accessible: true,
    // The link inside needs a second way.
    ...(moreInfo && {
      accessibilityActions: [{ name: 'moreInfo', label: moreInfo.text }],
      onAccessibilityAction: moreInfo.onPress,
    }),
  };
  const own = isReadWhole ? undefined : control;
  return (
    <ListItem
      {...row}
      disabled={disabled}
      onPress={lockedText === undefined ? onToggle : undefined}
      {...(isReadWhole ? wholeRow : UNREAD)}
    >
      <ListItem.Content
        amount={
          lockedText !== undefined && (
            <Text.Subtext style={styles.locked}>{lockedText}</Text.Subtext>
          )
        }
      >
        <ListItem.Title style={titleStyle}>{title}</ListItem.Title>
        {subtitle && <ListItem.Subtitle>{subtitle}</ListItem.Subtitle>}
        {moreInfo && (
          <ListItem.Subtitle
            onPress={moreInfo.onPress}
            accessibilityLabel={`${moreInfo.text}: ${title}`}
            style={styles.link}
          >
            {moreInfo.text}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      {lockedText === undefined && (
        <View
          // Of two controls in one place, one can be reached.
          ref={(view) => setInert(view, isReadWhole)}
          style={styles.mark}
          {...(isReadWhole && { pointerEvents: 'none', ...HIDDEN_FROM_SCREEN_READERS })}
        >
          {mark === 'switch' ? (
            <ListItem.Switch value={isOn} onValueChange={onToggle} {...own} />
          ) : (
            <RoundedCheckbox
              checked={isOn}
              disabled={disabled}
              onPress={isReadWhole ? undefined : onToggle}
              {...own}
            />
          )}
        </View>
      )}
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  link: {
    alignSelf: 'flex-start',
    color: colors.colorNeutral600,
    textDecorationLine: 'underline',
  },
  mark: { alignSelf: 'center' },
  // In the middle of the row, wherever it stands.
  locked: { marginVertical: 'auto', color: colors.colorNeutral600 },
}));
