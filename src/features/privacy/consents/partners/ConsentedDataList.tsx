import { View } from 'react-native';
import { Text } from '@/ui/text/Text';

/** The kinds of data that a consent is about. */
export function ConsentedDataList({ consentedData }: { consentedData?: readonly string[] | null }) {
  if (!consentedData?.length) return null;
  return (
    <View>
      {consentedData.map((entry) => (
        <Text.Body key={entry}>{`•   ${entry}`}</Text.Body>
      ))}
    </View>
  );
}
