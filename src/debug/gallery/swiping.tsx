/*
 * Shows rows that respond to a sideways drag, once in a long list where a swiped row disappears
 * and once as a single row moved by buttons. In the list, both swipe directions lead to the same
 * removal and differ only in the message at the top. The single row is never removed, so it has to
 * be brought back through its handle.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { KeyboardAwareFlashList } from '@/ui/keyboard/KeyboardAwareFlashList';
import { ListItem } from '@/ui/lists/ListItem';
import type { SwipeableHandle } from '@/ui/swipe/Swipeable';
import { SwipeListItem } from '@/ui/swipe/SwipeListItem';

const NAMES = ['Apples', 'Bread', 'Cheese', 'Dates', 'Eggs', 'Flour', 'Grapes', 'Honey'];
/**
 * The names repeat after eight, so index 8 gives "Apples 9". The id is fixed at creation and keeps
 * serving as the key when rows above it have gone; a position in the list would shift.
 */
const ITEMS = Array.from({ length: 200 }, (_, index) => ({
  id: index,
  title: `${NAMES[index % NAMES.length]} ${index + 1}`,
}));

export function SwipeListItems() {
  const { styles } = useThemedStyles(themedStyles);
  const [items, setItems] = useState(ITEMS);
  const [last, setLast] = useState('Drag right to check off, left to delete');
  // By the texts on screen, onSwipeLeft belongs to a drag to the right and onSwipeRight to one to
  // the left: the names don't give the direction of the finger.
  const remove = (item: (typeof ITEMS)[number], what: string) => {
    // Compares by reference, so the row must pass the very object from the list and not a copy.
    // The updater form makes two quick swipes both count, as the second filters what the first
    // left over.
    setItems((all) => all.filter((other) => other !== item));
    setLast(`${what}: ${item.title}`);
  };
  return (
    <View style={styles.window}>
      <KeyboardAwareFlashList
        data={items}
        keyExtractor={({ id }) => String(id)}
        ListHeaderComponent={<ListItem.Title style={styles.last}>{last}</ListItem.Title>}
        renderItem={({ item }) => (
          <SwipeListItem
            item={item}
            onSwipeLeft={() => remove(item, 'Checked')}
            onSwipeRight={() => remove(item, 'Deleted')}
          >
            <ListItem bottomDivider onPress={() => setLast(`Pressed: ${item.title}`)}>
              <ListItem.Content>
                <ListItem.Title>{item.title}</ListItem.Title>
              </ListItem.Content>
            </ListItem>
          </SwipeListItem>
        )}
      />
    </View>
  );
}

/**
 * Only onSwipeRight is given, which leaves the drag to the left. The button slides the row out
 * from code by leftAction, and the callback it passes raises the same count.
 */
export function SwipeableByHandle() {
  const { styles } = useThemedStyles(themedStyles);
  const row = useRef<SwipeableHandle>(null);
  const [count, setCount] = useState(0);
  return (
    <>
      <SwipeListItem ref={row} onSwipeRight={() => setCount(count + 1)}>
        <ListItem bottomDivider>
          <ListItem.Content>
            <ListItem.Title>Only to the left: {count}</ListItem.Title>
          </ListItem.Content>
        </ListItem>
      </SwipeListItem>
      <View style={styles.buttons}>
        <Button.Primary
          title="Slide out"
          onPress={() => row.current?.leftAction(() => setCount(count + 1))}
        />
        <Button.Secondary title="Bring back" onPress={() => row.current?.reset()} />
      </View>
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  window: { height: 400 },
  last: { padding: spacing.m },
  buttons: { flexDirection: 'row', gap: spacing.s, padding: spacing.m },
}));
