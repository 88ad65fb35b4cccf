import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { arrive, Guarded } from '.';
import { notePress } from './guard';

let now = 10_000;
beforeEach(() => {
  now += 10_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});

/** Whether the guard takes a touch that begins now, before what lies in it is asked. */
function takesTouch() {
  const guard = screen.getByText('Yes, cancel').parent?.parent;
  return guard?.props.onStartShouldSetResponderCapture();
}

test.each([
  ['brought at once by a press', 20, 580, 600],
  ['that comes long after the press', 3000, 3340, 3360],
])('a screen %s', (_, arrivesAt, stillShutAt, openAt) => {
  render(
    <Guarded>
      <Text>Yes, cancel</Text>
    </Guarded>,
  );
  const start = now;
  expect(takesTouch()).toBe(false);
  now = start + arrivesAt;
  arrive();
  now = start + stillShutAt;
  expect(takesTouch()).toBe(true);
  now = start + openAt;
  expect(takesTouch()).toBe(false);
});

test('after the press on a tab, the new screen can be pressed at once', () => {
  render(
    <Guarded>
      <Text>Yes, cancel</Text>
    </Guarded>,
  );
  notePress({ free: true });
  arrive();
  expect(takesTouch()).toBe(false);
});
