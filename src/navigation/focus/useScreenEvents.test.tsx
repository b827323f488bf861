import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { lazyScreen } from '../lazyScreen';
import { useScreenBlurEvent, useScreenFocusEvent } from './useScreenEvents';

const navigation = createNavigationContainerRef<{ Page: undefined; Next: undefined }>();
const { Navigator, Screen } = createStackNavigator<{ Page: undefined; Next: undefined }>();

test('a screen hears each time that it comes and goes, also when its code came late', async () => {
  const heard: string[] = [];
  const Page = lazyScreen(async () => () => {
    useScreenFocusEvent(() => heard.push('focus'));
    useScreenBlurEvent(() => heard.push('blur'));
    return null;
  });
  render(
    <PhoneWindow>
      <NavigationContainer ref={navigation}>
        <Navigator screenOptions={{ animation: 'none' }}>
          <Screen name="Page" component={Page} />
          <Screen name="Next">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </PhoneWindow>,
  );
  await act(async () => {});
  expect(heard).toEqual(['focus']);
  await act(async () => navigation.dispatch(StackActions.push('Next')));
  await act(async () => navigation.goBack());
  expect(heard).toEqual(['focus', 'blur', 'focus']);

  // Opened again, with its code at hand.
  await act(async () => navigation.dispatch(StackActions.push('Page')));
  expect(heard.slice(3).toSorted()).toEqual(['blur', 'focus']);
});
