/*
 * Draws one warranty as a list row and hands the whole warranty back through the callback when the
 * row is pressed. The PDF link decides how the row behaves: with one it can be pressed and carries
 * a chevron, without one it only informs. The place is optional, and the row still stands without
 * its name and logo. Sighted users see price and dates as separate texts, while a screen reader
 * gets them as one value.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { formatSum } from '@/app/numbers/formatSum';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAccessibilityHelpers } from '@/ui/accessibility/textSize';
import { ListItem } from '@/ui/lists/ListItem';
import type { DigitalWarranty } from './useDigitalWarranties';

type DigitalWarrantyItemProps = {
  warranty: DigitalWarranty;
  /**
   * The row is memoized, and both props are compared by reference. A parent that passes a new
   * arrow function at each render makes the rows render again each time.
   */
  onOpen: (warranty: DigitalWarranty) => void;
};

/** One purchase with a warranty: where, when, for how much, and until when it holds. */
export const DigitalWarrantyItem = memo(function DigitalWarrantyItem({
  warranty,
  onOpen,
}: DigitalWarrantyItemProps) {
  const { id, articlePrice, place, warrantyEndDate, warrantyStartDate } = warranty;
  // An empty link counts as none, like null. The press handler and the chevron both hang on this
  // flag, so they can't disagree.
  const canOpen = Boolean(warranty.pdfDownloadLink);
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const numberOfLines = useAccessibilityHelpers().accessibleNumberOfLines(1);
  const name = place?.commercialName ?? '';
  return (
    <ListItem
      bottomDivider
      accessible
      onPress={canOpen ? () => onOpen(warranty) : undefined}
      accessibilityLabel={name}
      accessibilityValue={{
        text: [
          articlePrice,
          formatDate(warrantyStartDate),
          formatDate(warrantyEndDate, { accessible: true }),
        ].join(', '),
      }}
      testID={makeTestID(`warranty_${id}`)}
    >
      {place?.storeType && (
        <ListItem.Icon
          source={getStoreLogoIcon(place.storeType, 'freeform')}
          color={theme.colors.colorNeutral999}
        />
      )}
      <ListItem.Content
        amount={
          <ListItem.Title testID={makeTestID('amount')}>{formatSum(articlePrice)}</ListItem.Title>
        }
      >
        <View testID={makeTestID('startDate')} style={styles.title}>
          <ListItem.Title numberOfLines={numberOfLines} style={styles.name}>
            {name}
          </ListItem.Title>
          <ListItem.Title nativeID={undefined}>
            {formatDate(warrantyStartDate, { format: 'dd/MM/yyyy' })}
          </ListItem.Title>
        </View>
        {warrantyEndDate && (
          <ListItem.Subtitle testID={makeTestID('validDate')}>
            {`${t('Profile.Warranties.Detail.FieldLabel.ValidUntil')}: ${formatDate(warrantyEndDate, { format: 'dd/MM/yyyy' })}`}
          </ListItem.Subtitle>
        )}
      </ListItem.Content>
      {canOpen && <ListItem.Chevron />}
    </ListItem>
  );
});

/**
 * With large text the date may wrap below the name; otherwise both stay on one line.
 */
const themedStyles = ThemedStyleSheet.create(({ spacing }, _isDark, { textSize }) => ({
  title: {
    flexDirection: 'row',
    columnGap: spacing.xs,
    flexWrap: textSize.isLargeTextUser ? 'wrap' : 'nowrap',
  },
  /** On a narrow screen the date stays whole. */
  name: { flexShrink: 1 },
}));
