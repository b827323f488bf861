import { Fragment } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

export const MandatoryDataStep = { Profile: 1, Address: 2 } as const;
export type MandatoryDataStep = (typeof MandatoryDataStep)[keyof typeof MandatoryDataStep];

const STEPS = ['Profile', 'Address'] as const;

/** How far the customer has come. */
export function MandatoryStepsHeader({ activeStep }: { activeStep: MandatoryDataStep }) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  const { colorNeutral600 } = theme.colors;
  return (
    <View style={styles.row}>
      {STEPS.map((name) => {
        const step = MandatoryDataStep[name];
        const color =
          step <= activeStep ? getReadablePrimary(theme.colors, isDark) : colorNeutral600;
        return (
          <Fragment key={name}>
            {step > 1 && <Icon source="FunctionalMin" color={color} />}
            <View style={styles.step}>
              <View style={[styles.badge, { backgroundColor: color }]}>
                <Text.Subtext medium style={styles.number}>
                  {step}
                </Text.Subtext>
              </View>
              <Text.Body style={{ color }}>
                {t(`Profile.ManageProfile.MandatoryUserInfo.Steps.${name}`)}
              </Text.Body>
            </View>
          </Fragment>
        );
      })}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize }, spacing }) => ({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.s,
      margin: spacing.m,
      marginBottom: 0,
    },
    step: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    badge: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 3 * gridSize,
      height: 3 * gridSize,
      borderRadius: borderRadius.max,
    },
    number: { color: colors.colorNeutral000 },
  }),
);
