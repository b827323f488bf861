import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { TextPage } from '../../components/TextPage';

type Props = {
  title?: string;
  body: string;
  /** Fills the width above all else. */
  banner?: ReactNode;
  children?: ReactNode;
};

/** What the customer reads at one stage of the request, with what can be done about it below. */
export function StatusPage({ title, body, banner, children }: Props) {
  return (
    <View style={styles.page}>
      {banner}
      <TextPage>
        {title && <Text.Header5>{title}</Text.Header5>}
        <Text.Body>{body}</Text.Body>
        {children}
      </TextPage>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
