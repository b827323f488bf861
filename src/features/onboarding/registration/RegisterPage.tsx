import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { KeyboardAwareScrollView } from '@/ui/keyboard/KeyboardAwareScrollView';
import { Text } from '@/ui/text/Text';
import { RegisterHeaderScreen } from './RegisterHeaderScreen';

type Props = {
  title: string;
  body: string;
  /** Between the header and the title. */
  announcement?: ReactNode;
  children: ReactNode;
};

/** What the steps of the registration have in common. */
export function RegisterPage({ title, body, announcement, children }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const { bottom } = useSafeAreaInsets();
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <RegisterHeaderScreen leftButtonPress={navigation.goBack} />
      <KeyboardAwareScrollView
        keyboardDismissMode="on-drag"
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.column}>
          {announcement}
          <View style={styles.texts}>
            <Text.Header3 aria-level={1}>{title}</Text.Header3>
            <Text.Body style={styles.body}>{body}</Text.Body>
          </View>
          {children}
        </View>
      </KeyboardAwareScrollView>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  column: { alignSelf: 'center', width: '100%', maxWidth: gridSize * 60 },
  texts: { gap: spacing.s, marginTop: spacing.l, marginHorizontal: spacing.m },
  body: { color: colors.colorNeutral700 },
}));
