/*
 * Puts together the choice of a day and a time. Loading, a failure and an empty list each replace
 * the whole part; otherwise the days are shown, and below them the times, the legend and a note,
 * or a message that the day has no times. All state sits in the selection that the caller passes
 * in: the rows call its setters and draw what it then holds.
 */
import { View } from 'react-native';
import { isNotNullish } from '@/app/helpers/values';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import type { useSelectedHandoverWindow } from '../windows/useSelectedHandoverWindow';
import { DayList } from './DayList';
import { PektoEmptyHandoverWindow, PektoEmptyTimeSlots } from './EmptyWindows';
import { FeeLegend } from './FeeLegend';
import { PektoHandoverWindowCostActionMessage } from './PektoHandoverWindowCostActionMessage';
import { PektoHandoverWindowTimeSlot } from './PektoHandoverWindowTimeSlot';
import { PektoMixedBasketInfo } from './PektoMixedBasketInfo';
import { SectionLabel } from './SectionLabel';

export type CostActionsProps = {
  showServiceCostActionsInfo: boolean;
  showDeliveryCostActionsInfo: boolean;
  onPressServiceCostActionsInfo: () => void;
  onPressDeliveryCostActionsInfo: () => void;
};

type PektoSelectHandoverWindowProps = CostActionsProps & {
  /** The days and the choice among them. */
  selection: ReturnType<typeof useSelectedHandoverWindow>;
  headerTitle?: string;
  /**
   * Comes before all other states, so the spinner also covers a failure or days from before.
   */
  isLoading?: boolean;
};

/** Days in a row, and below them the times of the chosen one. */
export function PektoSelectHandoverWindow({
  selection,
  headerTitle,
  isLoading = false,
  ...costActions
}: PektoSelectHandoverWindowProps) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const { handoverWindows, selectedHandoverWindow, selectedTimeSlot } = selection;
  if (isLoading) return <ActivityIndicator />;
  // Asked before the length of the list: a failed request can leave the list empty too, and should
  // then offer a retry and not say that there are no days.
  if (selection.hasFailedHandoverWindows)
    return (
      <View style={styles.empty}>
        <FailureState isPage={false} onRetry={selection.refetchHandoverWindows} />
      </View>
    );
  if (handoverWindows.length === 0)
    return (
      <View style={styles.empty}>
        <PektoEmptyHandoverWindow
          refetchHandoverWindows={() => void selection.refetchHandoverWindows()}
        />
      </View>
    );
  const title = headerTitle ?? t('pekto:HandoverWindows.TimeSlots.Title');
  // Entries that are null are dropped. A day without times and no selected day both end as an
  // empty list, and so as the same message.
  const timeSlots = selectedHandoverWindow?.timeSlots?.filter(isNotNullish) ?? [];
  // The days take their props straight from the selection, so its field names have to match
  // theirs. A time is recognised by its start and end and not as an object, so it stays selected
  // when the windows are fetched again; the same pair serves as key. Where the legend is drawn
  // there is at least one time, and therefore a selected day, which is why the assertion holds.
  return (
    <>
      <SectionLabel>{title}</SectionLabel>
      <CostActionsMessage {...costActions} />
      <DayList {...selection} />
      {timeSlots.length === 0 ? (
        <PektoEmptyTimeSlots />
      ) : (
        <>
          <PektoMixedBasketInfo />
          <RadioGroup label={title} style={styles.times}>
            {timeSlots.map((slot) => (
              <PektoHandoverWindowTimeSlot
                key={`${slot.start} ${slot.end}`}
                timeSlot={slot}
                isSelected={
                  slot.start === selectedTimeSlot?.start && slot.end === selectedTimeSlot?.end
                }
                onSelectTimeSlot={() => selection.setSelectedTimeSlot(slot)}
              />
            ))}
          </RadioGroup>
          <FeeLegend feeSummary={selectedHandoverWindow!.feeSummary} />
          <Text.Subtext style={styles.note}>
            {t('pekto:HandoverWindows.TimeSlots.FooterInfo')}
          </Text.Subtext>
        </>
      )}
    </>
  );
}

/**
 * Shows at most one message about promotions, and nothing when both flags are off.
 */
function CostActionsMessage({
  showServiceCostActionsInfo,
  showDeliveryCostActionsInfo,
  onPressServiceCostActionsInfo,
  onPressDeliveryCostActionsInfo,
}: CostActionsProps) {
  const { t } = useTranslation();
  if (!showServiceCostActionsInfo && !showDeliveryCostActionsInfo) return null;
  // Delivery goes first: with both flags on, the words and the press are those for home delivery.
  // The press below has to follow the same flag, or the text would lead to the wrong promotions.
  // The value is also a part of the translation keys.
  const handover = showDeliveryCostActionsInfo ? 'HomeDelivery' : 'HandoverPoint';
  return (
    <PektoHandoverWindowCostActionMessage
      title={t(`pekto:HandoverWindows.ServiceCost.InfoMessage.${handover}.Title`)}
      subtitle={t(`pekto:HandoverWindows.ServiceCost.InfoMessage.${handover}.Subtitle`)}
      onPress={
        showDeliveryCostActionsInfo ? onPressDeliveryCostActionsInfo : onPressServiceCostActionsInfo
      }
    />
  );
}

/**
 * The times get a background of their own, while the note under them stands on that of the screen.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  empty: { paddingVertical: spacing.l },
  times: { backgroundColor: colors.colorNeutral000 },
  note: {
    paddingHorizontal: spacing.m,
    paddingBottom: spacing.l,
    textAlign: 'center',
    color: colors.colorNeutral600,
  },
}));
