import type { ReactNode, Ref } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { FormPage, type FormPageRef } from '@/ui/forms/FormPage';
import { type MandatoryDataStep, MandatoryStepsHeader } from './MandatoryStepsHeader';
import { type Exit, SignOutRow } from './SignOutRow';

type Props = {
  ref?: FormPageRef;
  testID: string;
  title: string;
  subtitle?: string;
  subtitleRef?: Ref<ViewInstance>;
  /** The customer hasn't done what the subtitle asks for. */
  isOverlooked?: boolean;
  signOutLabel: string;
  exit: Exit;
  /** Where this page stands, when several follow each other. */
  step?: MandatoryDataStep;
  children: ReactNode;
};

/** Asks for what the server has to know before the app opens. The only other way on is to sign out. */
export function MandatoryDataPage({
  ref,
  testID,
  title,
  subtitle,
  subtitleRef,
  isOverlooked = false,
  signOutLabel,
  exit,
  step,
  children,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: top, paddingBottom: bottom }]}>
      <FormPage ref={ref} testID={testID}>
        <SignOutRow label={signOutLabel} exit={exit} />
        <Divider />
        {step && <MandatoryStepsHeader activeStep={step} />}
        <View style={styles.words}>
          <Text.Header2 aria-level={1}>{title}</Text.Header2>
          {subtitle && (
            <View ref={subtitleRef} accessible tabIndex={-1}>
              <Text.Body style={isOverlooked && styles.overlooked}>{subtitle}</Text.Body>
            </View>
          )}
        </View>
        {children}
      </FormPage>
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  words: { gap: spacing.s, margin: spacing.m, marginBottom: 0 },
  overlooked: { color: colors.errorForeground },
}));
