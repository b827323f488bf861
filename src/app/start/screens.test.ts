import { type StackName, STACKS } from '@/navigation/manifest';
import { customerScreens } from './customerScreens';
import { startScreens } from './screens';

test('no two features bring the same screen', () => {
  const brought = [...startScreens, ...customerScreens].flatMap(
    ({ screens = {}, within = {}, frames = {} }) => [
      ...Object.keys(screens),
      ...Object.keys(frames),
      ...Object.entries(within).flatMap(([stack, own]) =>
        Object.keys(own).map((route) => `${route} in ${stack}`),
      ),
    ],
  );
  expect(brought.filter((name, index) => brought.indexOf(name) !== index)).toEqual([]);
});

test.each<StackName>(['AuthNavigator', 'RegisterNavigator', 'LoggedInNavigator'])(
  'the start knows the screens of %s',
  (stack) => {
    const known = startScreens.flatMap(({ screens = {} }) => Object.keys(screens));
    const fromElsewhere = ['REGISTER_NAVIGATOR', 'ENVIRONMENT_SELECTION'];
    const routes = STACKS[stack].screens.map(({ route }) => route as string);
    expect(routes.filter((route) => ![...known, ...fromElsewhere].includes(route))).toEqual([]);
  },
);
