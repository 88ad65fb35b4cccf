/*
 * Checks the functions that write into an error report, and the boundary that replaces a broken
 * screen by an alert. The first group runs them on a scope that keeps everything in plain objects.
 * The second draws a screen that throws while the shared variable `trouble` is set, and spies on
 * `service.send` to see which failures are tracked.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { ErrorScope } from '@/platform/error-reports';
import { service } from '@/shell/reporting';
import {
  safelySetContextRouteParams,
  safelySetCustomTags,
  safelySetScopeTags,
} from './report-scope';
import { withErrorBoundary } from './with-error-boundary';

/**
 * The caller's `contexts` object is written to in place, so a test can fill in beforehand what the
 * report already knows.
 */
function createScope(contexts: Record<string, Record<string, unknown>> = {}) {
  const tags: Record<string, string> = {};
  const scope: ErrorScope = {
    setTag: (name, value) => {
      tags[name] = value;
    },
    setContext: (name, context) => {
      if (context) contexts[name] = context;
    },
    getContext: (name) => contexts[name],
  };
  return { scope, tags, contexts };
}

describe('what a report says', () => {
  it('holds the parameters at the given paths, and what it knew before', () => {
    const { scope, contexts } = createScope({ route: { name: 'x', params: { slug: 'known' } } });
    const params = { plan: { id: 'p1', title: 'Gold' }, slug: 'new' };
    // `plan.title` is left out because no path names it, `absent.path` because nothing is there.
    // `slug` stays "known", as the report's own value wins over "new".
    safelySetContextRouteParams(scope, params, ['plan.id', 'slug', 'absent.path']);
    expect(contexts.route).toEqual({ name: 'x', params: '{"plan":{"id":"p1"},"slug":"known"}' });
  });

  it('never holds what would let its reader act as the member', () => {
    const { scope, tags, contexts } = createScope();
    const params = {
      claim_token: 'SECRET1',
      code: 'SECRET',
      session: { idToken: 'SECRET' },
      url: 'https://identity.test/login?action_token=SECRET2&lang=en',
      next: encodeURIComponent('https://a.test/?code=SECRET3SECRET3SECRET3'),
    };
    // The same parameters take both ways into a report: as a tag made from the whole route, and as
    // a context picked by name.
    safelySetCustomTags(scope, { route: { name: 'Claim', params } });
    safelySetContextRouteParams(scope, params, Object.keys(params));
    const report = JSON.stringify({ tags, contexts });
    // The harmless part of the address has to survive; without this check an empty report would
    // pass too.
    expect(report).toContain('lang=en');
    expect(report).not.toContain('SECRET');
  });

  it('takes plain tags only and survives parameters that have no text', () => {
    const { scope, tags } = createScope();
    safelySetScopeTags(scope, { step: 2, none: null, record: {}, list: [] });
    // JSON has no form for a bigint, so the parameters end up as an empty tag while the screen's
    // name is still set.
    safelySetCustomTags(scope, { route: { name: 'Home', params: { size: 1n } } });
    expect(tags).toEqual({ step: '2', none: '', screen: 'Home', 'screen.params': '' });
  });
});

/**
 * Read at each render of `Screen`, so each test sets it before drawing.
 */
let trouble: Error | undefined;
const Screen = withErrorBoundary(function Screen() {
  if (trouble) throw trouble;
  return <Text>All well</Text>;
});

describe('withErrorBoundary', () => {
  beforeEach(() => {
    // React logs the errors that a boundary catches, which would clutter the test's output.
    jest.spyOn(console, 'error').mockImplementation(() => {});
  });
  afterEach(() => {
    jest.restoreAllMocks();
  });

  it('says that the screen broke and draws it anew on demand', async () => {
    const send = jest.spyOn(service, 'send').mockReturnValue(true);
    trouble = new Error('It broke');
    render(<Screen />);
    await act(async () => {});
    expect(send).toHaveBeenCalledWith(
      'ErrorBoundary_triggered',
      expect.objectContaining({
        errorBoundary_teamOwner: 'TBD',
        errorBoundary_journey: 'TBD',
        errorBoundary_message: 'It broke',
        errorBoundary_screen: 'Screen not handled',
      }),
    );
    expect(screen.getByTestId('error_screen_unknown')).toBeOnTheScreen();
    // Has to come before the press, or the screen would throw again as soon as it is drawn anew.
    trouble = undefined;
    fireEvent.press(screen.getByText('Try again'));
    expect(screen.getByText('All well')).toBeOnTheScreen();
  });

  it('leaves it to the root navigator to track its own failure', async () => {
    const send = jest.spyOn(service, 'send').mockReturnValue(true);
    // `errorBoundaryTrackingParams` returns null for a message with this mark: the alert still
    // shows, but no event is sent.
    trouble = new Error('[MirelNavigator] no stack');
    render(<Screen />);
    await act(async () => {});
    expect(screen.getByTestId('error_screen_unknown')).toBeOnTheScreen();
    expect(send).not.toHaveBeenCalled();
  });
});
