/*
 * Checks when LoadedProfile lets a form begin, by feeding it three answers in a row through a
 * mocked query.
 */
import { render, screen } from '@testing-library/react';
import { PhoneWindow } from '@/app/testing/PhoneWindow';
import { LoadedProfile } from './LoadedProfile';

let mockAnswer: object;
// Reads mockAnswer at each call, so a new value counts from the next render on.
jest.mock('../data/useSelectProfile', () => ({ useSelectProfile: () => mockAnswer }));

const drawForm = () => (
  <PhoneWindow>
    <LoadedProfile>{({ firstName }) => firstName}</LoadedProfile>
  </PhoneWindow>
);

test('a form begins with the profile as it is now, and stays while that is fetched anew', () => {
  mockAnswer = { data: { firstName: 'Old' }, isStale: true, isFetching: true };
  const { rerender } = render(drawForm());
  expect(screen.queryByText('Old')).toBeNull();

  mockAnswer = { data: { firstName: 'New' }, isStale: false, isFetching: false };
  rerender(drawForm());
  expect(screen.getByText('New')).toBeTruthy();

  // Stale and fetching as in the first answer, but the form has begun by now and must not give way
  // to the indicator.
  mockAnswer = { data: { firstName: 'New' }, isStale: true, isFetching: true };
  rerender(drawForm());
  expect(screen.getByText('New')).toBeTruthy();
});
