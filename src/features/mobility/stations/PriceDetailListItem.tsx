import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = { title: string; value: string | null };

/** One price of a tariff. The star leads to what is said about VAT. */
export const PriceDetailListItem = ({ title, value }: Props) => (
  <ListItem bottomDivider accessible accessibilityLabel={[title, value].filter(Boolean).join(', ')}>
    <ListItem.Content>
      <Text.Body>{title}</Text.Body>
    </ListItem.Content>
    {value && <Text.Body medium>{`${value}*`}</Text.Body>}
  </ListItem>
);
