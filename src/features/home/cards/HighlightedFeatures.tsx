/*
 * Fills an ImageCTAModal with a list of checked lines and, below it, an optional warning. The
 * picture, title and buttons go to the modal untouched in `page`, so this code decides only what
 * stands between them. Checkmark and FeatureWarning read the same themed styles as the page.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ImageCTAModal, type ImageCTAModalProps } from '@/ui/media/ImageCTAModal';
import { Text } from '@/ui/text/Text';

/**
 * Only the picked props can be handed on, so a caller can't replace the children that are built
 * here.
 */
type HighlightedFeaturesProps = Pick<
  ImageCTAModalProps,
  | 'actionButtonProps'
  | 'cancelButtonProps'
  | 'closeButtonCallback'
  | 'hasCloseButton'
  | 'image'
  | 'isLoading'
  | 'testID'
  | 'title'
> & {
  /** What speaks for it, a line each. */
  features: readonly string[];
  /** Shown with a body only. */
  warningTitle?: string;
  /**
   * It needs a title in its turn: a body without one draws no warning.
   */
  warningBody?: string;
};

/** A page that presents one feature of the app. */
export const HighlightedFeatures = memo(function HighlightedFeatures({
  features,
  warningTitle,
  warningBody,
  ...page
}: HighlightedFeaturesProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The text of a feature is also its React key, so the lines of one page have to differ from each
  // other.
  return (
    <ImageCTAModal {...page}>
      <View style={styles.features}>
        {features.map((feature) => (
          <View key={feature} style={styles.feature}>
            <Checkmark />
            <Text.Body style={styles.text}>{feature}</Text.Body>
          </View>
        ))}
      </View>
      {warningTitle && warningBody && <FeatureWarning title={warningTitle} body={warningBody} />}
    </ImageCTAModal>
  );
});

/**
 * The check is positioned absolutely and takes no room, so the shape alone gives the box its size.
 * The centring of the box then puts the check in the middle of the shape.
 */
function Checkmark() {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.checkmark}>
      <Icon source="HomeYeltoShape" color={theme.colors.colorPrimary500} size={theme.spacing.xl} />
      <View style={styles.check}>
        <Icon color={theme.colors.colorNeutral000} size={theme.spacing.m}>
          <Icon.Svg source="FunctionalCheck" svgProps={{ strokeWidth: 2.5 }} />
        </Icon>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the icon leaves, so a long body wraps beside it and doesn't run
 * out of the row.
 */
function FeatureWarning({ title, body }: { title: string; body: string }) {
  const { styles, theme } = useThemedStyles(themedStyles);
  return (
    <View style={styles.warning}>
      <Icon source="FunctionalWarningCircle" color={theme.colors.colorError600} />
      <View style={styles.warningTexts}>
        <Text.Body medium>{title}</Text.Body>
        <Text.Body>{body}</Text.Body>
      </View>
    </View>
  );
}

/**
 * `flex-start` keeps a checkmark at the top of its feature when the text needs several lines.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  features: { gap: spacing.l, marginTop: spacing.s },
  feature: { flexDirection: 'row', alignItems: 'flex-start' },
  text: { flex: 1, color: colors.colorNeutral900 },
  checkmark: { alignItems: 'center', justifyContent: 'center', marginRight: spacing.m },
  check: { position: 'absolute' },
  warning: { flexDirection: 'row', paddingTop: spacing.l },
  warningTexts: { flex: 1, paddingHorizontal: spacing.m },
}));
