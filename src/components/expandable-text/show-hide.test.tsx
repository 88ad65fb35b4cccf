/*
 * Checks that the first height other than zero decides for good whether the text is cut, and that
 * a press toggles it. `build` fixes the limit at 192, so the cases differ only in what was
 * measured.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ShowHide } from './show-hide';

const label = (value: string) => ({ __typename: 'Label', value });

const build = (height: number | undefined, onShowMore?: (wasCollapsed: boolean) => void) => (
  <ShowHide
    maxHeight={192}
    currentlyHeight={height}
    seeMoreMessageKey={label('more')}
    seeLessMessageKey={label('less')}
    onShowMore={onShowMore}
  >
    <Text>content</Text>
  </ShowHide>
);

test.each([
  [191, false],
  [191.2, true],
  [500, true],
])('content of height %s is cut: %s, whatever it measures later', (height, isCut) => {
  const { rerender } = render(build(undefined));
  rerender(build(0));
  expect(screen.queryByText('more')).toBeNull();
  // 191.2 rounds up to 192 and so counts as cut, while 191 stays below the limit. The later 700
  // and 20 must change neither answer.
  for (const measured of [height, 700, 20]) {
    rerender(build(measured));
    expect(screen.queryAllByText('more')).toHaveLength(isCut ? 1 : 0);
  }
});

test('each press shows or hides the text and reports which', () => {
  const onShowMore = jest.fn();
  render(build(500, onShowMore));
  fireEvent.press(screen.getByText('more'));
  fireEvent.press(screen.getByText('less'));
  expect(onShowMore.mock.calls).toEqual([[true], [false]]);
  expect(screen.getByText('more')).toBeTruthy();
});
