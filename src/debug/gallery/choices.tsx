/*
 * Shows the controls with which one makes a choice: checkboxes, radio buttons, segments and an
 * amount. Most are controlled, so the examples hold the choice in state and hand it back after
 * each press; without that they would stay as they are. Disabled and fixed ones stand beside them
 * for comparison.
 */
import { useState } from 'react';
import { View } from 'react-native';
import {
  imageEnergyStationsChargingspeed,
  imageEnergyStationsFuel,
} from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { AmountPicker as Picker } from '@/ui/choices/AmountPicker';
import { RadioButton } from '@/ui/choices/RadioButton';
import { RadioButtonItem } from '@/ui/choices/RadioButtonItem';
import { RadioGroup } from '@/ui/choices/RadioGroup';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import {
  SegmentedControl,
  type Segment,
  type SegmentedControlProps,
} from '@/ui/choices/SegmentedControl';

export function RoundedCheckboxes() {
  const { styles } = useThemedStyles(themedStyles);
  const [isChecked, setIsChecked] = useState(true);
  const toggle = () => setIsChecked(!isChecked);
  // One state serves the first two, which are each other's opposite. The third has a fixed
  // `checked`: pressing it flips the first two while it stays checked itself.
  return (
    <View style={styles.row}>
      <RoundedCheckbox accessibilityLabel="Choice" checked={isChecked} onPress={toggle} />
      <RoundedCheckbox
        accessibilityLabel="With error"
        checked={!isChecked}
        containsError
        onPress={toggle}
      />
      <RoundedCheckbox
        accessibilityLabel="Checked, with error"
        checked
        containsError
        onPress={toggle}
      />
      <RoundedCheckbox accessibilityLabel="Disabled" checked disabled onPress={toggle} />
    </View>
  );
}

export function RadioButtons() {
  const { styles } = useThemedStyles(themedStyles);
  const [delivery, setDelivery] = useState('home');
  // A single string holds the choice, so the two items can't both be checked. The first loose
  // button below gets no `checked` at all, unlike the disabled ones, where it is set either way.
  return (
    <>
      <RadioGroup label="Delivery" style={styles.column}>
        <RadioButtonItem
          title="At home"
          checked={delivery === 'home'}
          onPress={() => setDelivery('home')}
        />
        <RadioButtonItem
          title="At a pick-up point that has a rather long name, so that it needs more than one line"
          checked={delivery === 'pickUp'}
          onPress={() => setDelivery('pickUp')}
        />
      </RadioGroup>
      <View style={styles.row}>
        <RadioButton accessibilityLabel="Keeps its own state" />
        <RadioButton accessibilityLabel="Disabled" disabled checked={false} />
        <RadioButton accessibilityLabel="Disabled and checked" disabled checked />
      </View>
    </>
  );
}

/**
 * Gives each control an index of its own, starting at the first segment. The props are spread
 * first, so that `selectedIndex` and `onChange` from here win over any that are passed in.
 * `values` is taken out of the props and put back as `Segment[]`, which allows texts, icons and
 * pictures.
 */
function Segments(props: Omit<SegmentedControlProps, 'values'> & { values: Segment[] }) {
  // The index isn't checked against `values`; a caller that shortens its list while mounted could
  // be left with an index beyond the end.
  const [index, setIndex] = useState(0);
  return (
    <SegmentedControl
      {...props}
      selectedIndex={index}
      onChange={({ nativeEvent }) => setIndex(nativeEvent.selectedSegmentIndex)}
    />
  );
}

export function SegmentedControls() {
  const { styles } = useThemedStyles(themedStyles);
  // Used by an enabled and a disabled control, so the two differ in nothing but `enabled`.
  const icons: Segment[] = [
    { text: 'Pick-up', iconSource: 'FunctionalBox' },
    { text: 'Delivery', iconSource: 'FunctionalCalendar' },
  ];
  return (
    <View style={styles.column}>
      <Segments values={['6 months', '12 months', 'All']} />
      <Segments values={icons} />
      <Segments values={icons} enabled={false} />
      <Segments
        values={[
          { picture: imageEnergyStationsFuel, accessibilityLabel: 'Refuel' },
          { picture: imageEnergyStationsChargingspeed, accessibilityLabel: 'Charge' },
        ]}
      />
    </View>
  );
}

/**
 * Has the same name as the component it shows, which is why that one is imported as `Picker`.
 * Without the other name, the function would clash with the import.
 */
export function AmountPicker() {
  const { styles } = useThemedStyles(themedStyles);
  const [count, setCount] = useState(4);
  // The picker gets the number and its text separately. Both come from `count`, so after a step
  // from 4 to 5 `onCountChange` brings the text to “5 servings” too. The text would lag behind if
  // the count weren't kept here.
  return (
    <View style={styles.column}>
      <Picker
        defaultCount={count}
        maximum={10}
        size={52}
        formattedCount={`${count} servings`}
        accessibilityLabelSubtract="Fewer servings"
        accessibilityLabelAdd="More servings"
        onCountChange={setCount}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xl, padding: spacing.l },
  column: { gap: spacing.m, padding: spacing.m },
}));
