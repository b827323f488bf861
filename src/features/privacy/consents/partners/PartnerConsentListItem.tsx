import { StyleSheet } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { PartnerIcon } from '@/features/home';
import { ListItem } from '@/ui/lists/ListItem';

type Props = { partnerName: string; iconUrl?: string | null; onPress: () => void };

export function PartnerConsentListItem({ partnerName, iconUrl, onPress }: Props) {
  return (
    <ListItem
      bottomDivider
      accessibilityLabel={partnerName}
      containerStyle={styles.row}
      onPress={onPress}
    >
      {isValidString(iconUrl) && <PartnerIcon partnerSvgUri={iconUrl} />}
      <ListItem.Content>
        <ListItem.Title>{partnerName}</ListItem.Title>
      </ListItem.Content>
      <ListItem.Chevron />
    </ListItem>
  );
}

const styles = StyleSheet.create({ row: { alignItems: 'center' } });
