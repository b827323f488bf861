/*
 * Builds the themed buttons out of small tables of colour names. `createButton` turns a table into
 * a component that picks the normal or inverted look at each drawing, looks its names up in the
 * current theme and hands finished colours to `BaseButton`. The tables hold keys instead of
 * colours, so one component follows a change of brand or scheme.
 */
import { getPrimaryWords } from '@/theme/readablePrimary';
import type { ThemeColors } from '@/theme/theme';
import { useThemedStyles } from '@/theme/themedStyles';
import { getWordsOn } from '@/theme/wordsOn';
import { memoControl } from '../memoControl';
import { BaseButton, type BaseButtonProps } from './BaseButton';

export type ButtonProps = BaseButtonProps & {
  /** For a button on a coloured background. */
  inverted?: boolean;
};

/**
 * A table that names a commerce or rating colour doesn't compile.
 */
type Color = Exclude<keyof ThemeColors, `colorCommerce${string}` | `colorRating${string}`>;
type Look = { background: Color; title: Color; icon: Color };
type Variant = { normal: Look; inverted: Look };

const createButton = (name: string, variant: Variant) => {
  function ButtonVariant({ inverted = false, buttonStyle, titleStyle, ...props }: ButtonProps) {
    const { theme, isDark } = useThemedStyles();
    const { colors } = theme;
    const look = inverted ? variant.inverted : variant.normal;
    const ground = colors[look.background];
    // Compares colours, not keys: any background that resolves to the transparent colour counts as
    // the page.
    const isOnPage = ground === colors.transparent || (isDark && ground === colors.colorNeutral000);
    // The light check comes first: an inverted tertiary button is transparent too, but its
    // `colorNeutral000` has to go to `getWordsOn`, not become primary words. A normal tertiary
    // title, `colorPrimary500` on transparent, ends in `getPrimaryWords`; a secondary one,
    // `colorPrimary600` on `colorPrimary100`, is taken from the theme as it is.
    const pick = (color: Color) => {
      const isLight = color === 'colorNeutral000' || (isDark && color === 'colorNeutral200');
      if (isLight) return getWordsOn(ground, colors, isDark);
      return isOnPage ? getPrimaryWords(colors, isDark) : colors[color];
    };
    // The caller's styles come last and win, but words and icon are still chosen for the variant's
    // own background, not for one set in `buttonStyle`.
    return (
      <BaseButton
        {...props}
        iconColor={props.iconColor ?? pick(look.icon)}
        buttonStyle={[{ backgroundColor: ground }, buttonStyle]}
        titleStyle={[{ color: pick(look.title) }, titleStyle]}
      />
    );
  }
  // Without it each variant would show up as `ButtonVariant` in React's tools.
  ButtonVariant.displayName = name;
  return memoControl(ButtonVariant);
};

const invertedPrimary: Look = {
  background: 'colorNeutral000',
  title: 'colorPrimary600',
  icon: 'colorPrimary600',
};

export const PrimaryButton = createButton('PrimaryButton', {
  normal: { background: 'colorPrimary500', title: 'colorNeutral000', icon: 'colorNeutral000' },
  inverted: invertedPrimary,
});

export const SecondaryButton = createButton('SecondaryButton', {
  normal: { background: 'colorPrimary100', title: 'colorPrimary600', icon: 'colorPrimary500' },
  inverted: { background: 'colorPrimary600', title: 'colorNeutral200', icon: 'colorNeutral000' },
});

export const TertiaryButton = createButton('TertiaryButton', {
  normal: { background: 'transparent', title: 'colorPrimary500', icon: 'colorPrimary500' },
  inverted: { background: 'transparent', title: 'colorNeutral000', icon: 'colorNeutral000' },
});

/** On a coloured background it looks like the primary button there: red on a brand's colour would be unreadable. */
export const DestructivePrimaryButton = createButton('DestructivePrimaryButton', {
  normal: { background: 'colorError500', title: 'colorNeutral000', icon: 'colorNeutral000' },
  inverted: invertedPrimary,
});

export const Button = {
  Primary: PrimaryButton,
  Secondary: SecondaryButton,
  Tertiary: TertiaryButton,
};
