import { useNavigation } from '@react-navigation/native';
import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack';
import { type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import type { IconSource } from '@/theme/icons/iconSource';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Modal } from '@/ui/modals/Modal';
import { EmptyState } from '@/ui/states/EmptyState';

type Props = {
  title: string;
  description?: string;
  icon: IconSource;
  buttonTitle: string;
  /** In place of a description that is more than text. */
  children?: ReactNode;
};

/** The customer stays where they were: the closed screen itself can't be seen. */
const SEE_THROUGH: StackNavigationOptions = {
  presentation: 'transparentModal',
  cardStyle: { backgroundColor: 'transparent' },
  headerShown: false,
  animation: 'default',
  cardStyleInterpolator: CardStyleInterpolators.forVerticalIOS,
};

/** Stands in for the screens of a brand or service that is closed for maintenance. */
export function MaintenanceGuard({ title, description, icon, buttonTitle, children }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(SEE_THROUGH), [navigation]);
  return (
    <Modal isVisible accessibilityLabel={title} onBackButtonPress={navigation.goBack}>
      <EmptyState
        isPage
        icon={icon}
        title={title}
        body={description}
        style={styles.page}
        contentStyle={styles.page}
      >
        {children}
        <View style={styles.button}>
          <Button.Primary
            title={buttonTitle}
            testID={makeTestID('dismissButton')}
            onPress={navigation.goBack}
          />
        </View>
      </EmptyState>
    </Modal>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.colorNeutral000 },
  button: { margin: spacing.m },
}));
