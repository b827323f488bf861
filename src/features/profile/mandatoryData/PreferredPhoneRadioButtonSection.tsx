import { formatPhoneNumber, getNumberFromPhone, type Phone } from '@/app/phones/phoneNumber';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButtonItem } from '@/ui/choices/RadioButtonItem';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { Text } from '@/ui/text/Text';

type Props = {
  title: string;
  phones: readonly Phone[] | undefined;
  checkedItem: Phone | undefined;
  onPress: (phone: Phone) => void;
};

/** The numbers of one kind, of which one can be kept. */
export function PreferredPhoneRadioButtonSection({ title, phones, checkedItem, onPress }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  if (!phones?.length) return null;
  return (
    <RadioGroup label={title} style={styles.section}>
      <Text.Body bold>{title}</Text.Body>
      {phones.map((phone) => {
        const number = getNumberFromPhone(phone);
        return (
          <RadioButtonItem
            key={number}
            title={formatPhoneNumber(number).number || number}
            checked={phone.number === checkedItem?.number}
            onPress={() => onPress(phone)}
          />
        );
      })}
    </RadioGroup>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  section: { gap: spacing.m, margin: spacing.m, marginBottom: spacing.s },
}));
