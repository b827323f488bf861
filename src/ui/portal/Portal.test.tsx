/*
 * Takes one portal through mounting, a change of its children and unmounting.
 */
import { render, screen } from '@testing-library/react';
import { Text } from '../text/Text';
import { Portal } from './Portal';
import { PortalProvider } from './PortalProvider';

test('what a portal holds lies above the app, follows its owner and goes with it', () => {
  const renderApp = (words?: string) => (
    <PortalProvider>
      <div data-testid="app">
        {words && (
          <Portal>
            <Text.Body>{words}</Text.Body>
          </Portal>
        )}
      </div>
    </PortalProvider>
  );
  const { rerender } = render(renderApp('first'));
  rerender(renderApp('second'));
  expect(screen.queryByText('first')).toBeNull();
  // The host is a sibling of the app's div, so the text is on the page but outside that div.
  expect(screen.getByTestId('app').contains(screen.getByText('second'))).toBe(false);

  // Without words the portal unmounts, and its cleanup drops the entry.
  rerender(renderApp());
  expect(screen.queryByText('second')).toBeNull();
});
