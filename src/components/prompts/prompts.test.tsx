/*
 * Checks that the prompt queue moves on when the component whose turn it is throws. The error
 * boundary removes that component, its effect's cleanup withdraws the prompt, and the next one in
 * order of mounting gets the turn.
 */
import { createNavigationContainerRef, type ParamListBase } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { errorReports } from '@/platform/error-reports';
import { NavigationService } from '@/shell/navigation-service';
import { usePrompt } from '.';

function Sheet({ title }: { title?: string }) {
  const isVisible = usePrompt(true, ['Attendance']);
  if (!isVisible) return null;
  if (!title) throw new TypeError('The title is missing');
  return <Text>{title}</Text>;
}

test('a prompt that cannot be drawn ends its turn, and one that shows keeps it', () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const container = createNavigationContainerRef<ParamListBase>();
  jest.spyOn(container, 'getCurrentRoute').mockReturnValue({ key: 'a', name: 'Attendance' });
  NavigationService.setTopLevelNavigator(container);
  render(
    <>
      <errorReports.ErrorBoundary fallback={() => <></>}>
        <Sheet />
      </errorReports.ErrorBoundary>
      <Sheet title="Check in now" />
      <Sheet title="Rate us" />
    </>,
  );
  // Each `act` outlasts the 500 ms pause and then renders: the first opens the untitled sheet, the
  // second "Check in now", and two more would reveal "Rate us" if it wrongly followed.
  for (const _ of 'abcd') act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Check in now')).toBeOnTheScreen();
  expect(screen.queryByText('Rate us')).toBeNull();
});
