import { Icon } from '@/theme/icons/Icon';
import { shadeInDark } from '@/theme/shadeInDark';
import { useThemedStyles } from '@/theme/themedStyles';

const DRAWINGS = {
  loading: 'FunctionalLoading',
  loadingInteraction: 'FunctionalLoadingInteraction',
} as const;

/** Turns for as long as a session starts, runs or stops. */
export function EnergyTransactionActivationSpinner({
  loaderType,
}: {
  loaderType: keyof typeof DRAWINGS;
}) {
  const { theme, isDark } = useThemedStyles();
  const { colorRating100 = '', colorRating500 } = theme.colors;
  return (
    <Icon color={colorRating500}>
      <Icon.Background backgroundColor={shadeInDark(colorRating100, isDark)}>
        <Icon.SpinnerAnimation>
          <Icon.Svg source={DRAWINGS[loaderType]} />
        </Icon.SpinnerAnimation>
      </Icon.Background>
    </Icon>
  );
}
