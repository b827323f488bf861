/*
 * Sends bare mouse events to a button whose inner element may be swapped between down and up, and
 * counts the clicks that arrive.
 */
import { fireEvent } from '@testing-library/react';
import { keepLostPresses } from './lostPresses.web';

keepLostPresses();

test.each([
  { what: 'was replaced', isReplaced: true, hasClicked: false, heard: 1 },
  {
    what: 'was replaced, in a browser that knows it',
    isReplaced: true,
    hasClicked: true,
    heard: 1,
  },
  {
    what: 'stands, and the pointer came from elsewhere',
    isReplaced: false,
    hasClicked: false,
    heard: 0,
  },
])('a press on what $what is heard $heard times', ({ isReplaced, hasClicked, heard }) => {
  jest.useFakeTimers();
  const button = document.createElement('button');
  const onPress = jest.fn();
  button.addEventListener('click', onPress);
  button.append(document.createElement('i'));
  document.body.replaceChildren(button);

  fireEvent.mouseDown(button.firstElementChild!);
  if (isReplaced) button.replaceChildren(document.createElement('img'));
  fireEvent.mouseUp(button.firstElementChild!);
  // Stands in for the browser's own click. It clears the remembered press before the timer fires,
  // so the button hears one click, not two.
  if (hasClicked) fireEvent.click(button);
  // The substitute click waits in a `setTimeout`, so counting earlier would find none.
  jest.runAllTimers();
  expect(onPress).toHaveBeenCalledTimes(heard);
  jest.useRealTimers();
});
