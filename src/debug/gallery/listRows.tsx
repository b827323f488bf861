/*
 * Draws sample rows for a gallery of UI components, with one exported component for each kind of
 * row. Presses go to noop, so a row can be shown as pressable without leading anywhere. The
 * samples with a switch or a choice keep their value in useState, so they start as on again at
 * each mount. No state is shared between the exported components.
 */
import { useState } from 'react';
import { noop } from '@/app/helpers/functions';
import { ChoiceListItem } from '@/ui/lists/ChoiceListItem';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuItem } from '@/ui/lists/MenuItem';

/**
 * The rows differ in the parts and flags they get. The last row has no onPress, because it only
 * informs, and no bottomDivider, because the separate Divider after it closes the list.
 */
export function ListItems() {
  return (
    <>
      <ListItem bottomDivider onPress={noop}>
        <ListItem.Icon source="FunctionalAccount" color="rgba(0, 154, 142, 1)" />
        <ListItem.Content>
          <ListItem.Title>My details</ListItem.Title>
          <ListItem.Subtitle>Name, address and telephone</ListItem.Subtitle>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
      <ListItem bottomDivider onPress={noop} destructive>
        <ListItem.Icon source="FunctionalTrash" />
        <ListItem.Content>
          <ListItem.Title>Delete my account</ListItem.Title>
        </ListItem.Content>
      </ListItem>
      <ListItem bottomDivider onPress={noop} disabled>
        <ListItem.Icon source="FunctionalCalendar" />
        <ListItem.Content direction="horizontal">
          <ListItem.Title>Not now</ListItem.Title>
          <ListItem.Subtitle>Tuesday</ListItem.Subtitle>
        </ListItem.Content>
      </ListItem>
      <ListItem>
        <ListItem.Content>
          <ListItem.Title>A row that only tells something</ListItem.Title>
        </ListItem.Content>
      </ListItem>
      <Divider />
    </>
  );
}

export const MenuItems = () => (
  <>
    <MenuItem icon="FunctionalNotifications" title="Notifications" tag="New" onPress={noop} />
    <MenuItem title="Contact us" subtitle="Call us or send us a message" onPress={noop} />
    <MenuItem isLink icon="FunctionalPrivacy" title="Password" onPress={noop} />
  </>
);

export function ListItemsWithSwitch() {
  // Drives the first switch, which hands its new value straight to setIsOn. The second switch has
  // a fixed value and no handler, so it stays on whatever happens to the first.
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <ListItem bottomDivider>
        <ListItem.Content>
          <ListItem.Title>Notifications</ListItem.Title>
        </ListItem.Content>
        <ListItem.Switch value={isOn} onValueChange={setIsOn} />
      </ListItem>
      <ListItem disabled>
        <ListItem.Content>
          <ListItem.Title>Notifications</ListItem.Title>
        </ListItem.Content>
        <ListItem.Switch value />
      </ListItem>
    </>
  );
}

export function ChoiceListItems() {
  const [isOn, setIsOn] = useState(true);
  // One state serves the whole set: toggling any row that passes the press on flips isOn for its
  // neighbours too. The object is rebuilt on each render, so onToggle negates the value that is on
  // screen. It is spread before the other props, so a row can add to it or override it.
  const choice = { isOn, onToggle: () => setIsOn(!isOn), bottomDivider: true };
  const moreInfo = { text: 'More info', onPress: noop };
  return (
    <>
      <ChoiceListItem {...choice} title="With a switch" />
      <ChoiceListItem {...choice} title="With a switch and a link" moreInfo={moreInfo} />
      <ChoiceListItem {...choice} title="With a box" mark="checkbox" />
      <ChoiceListItem
        {...choice}
        title="With a box and a link"
        mark="checkbox"
        moreInfo={moreInfo}
      />
      <ChoiceListItem {...choice} title="Decided by others" disabled />
      <ChoiceListItem {...choice} title="Needed for the app" lockedText="Always active" />
    </>
  );
}

/**
 * Returns a bare array, so each row needs a key; the step serves as key, number and title. The
 * maxItems of 3 is written by hand and has to follow the length of the array.
 */
export function ListItemsWithNumber() {
  return [1, 2, 3].map((step) => (
    <ListItem key={step} containerStyle={{ paddingVertical: 0 }}>
      <ListItem.ItemNumber itemNumber={step} maxItems={3} />
      <ListItem.Content style={{ minHeight: 72 }}>
        <ListItem.Title>Step {step}</ListItem.Title>
        <ListItem.Subtitle>What to do</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  ));
}
