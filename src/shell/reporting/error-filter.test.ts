/*
 * Tests the error filter through the package's public functions. Reporting is started once, each
 * test empties the shared `collected` list, and the assertions read from it what was sent: an
 * error report, a message or the analytics event that takes a dropped error's place.
 */
import { registerLinkError } from '@apollo/client/errors';
import { collected } from '@/platform/collector/testing';
import { errorReports } from '@/platform/error-reports';
import { clearSentryUser, setSentryUser } from '.';
import { startErrorReporting } from './error-reporting';

beforeAll(startErrorReporting);

beforeEach(() => {
  collected.length = 0;
});

const sentMessages = () =>
  collected.flatMap(({ kind, error }) =>
    kind === 'error' ? [Reflect.get(Object(error), 'message')] : [],
  );

test.each([
  'Timeout exceeded',
  '[RefreshTokenError] UNKOWN_NETWORK_ERROR',
  '[RefreshTokenError] INTERNET_UNREACHEABLE',
  'Network request failed',
  'Error: Network request failed',
])('of GraphQL operations "%s" is counted and not reported', (message) => {
  // Only an error marked by `registerLinkError` passes `LinkError.is` in the filter. The last
  // message of the table matches through the error's name: "Error" plus ": Network request
  // failed".
  const error = new Error(message);
  registerLinkError(error);
  errorReports.captureException(error);
  expect(collected).toEqual([
    expect.objectContaining({
      name: 'sentry_discarded_error',
      params: { error_name: 'Error', error_message: message },
    }),
  ]);
});

test('everything else is reported', () => {
  // Each of the three misses one condition: the first differs in the case of its "t", the second
  // isn't marked as a link error, and the third is a bare text and no `Error`.
  const almost = new Error('timeout exceeded');
  registerLinkError(almost);
  errorReports.captureException(almost);
  errorReports.captureException(new Error('Network request failed'));
  errorReports.captureException('Timeout exceeded');
  expect(sentMessages()).toEqual([
    'timeout exceeded',
    'Network request failed',
    'Timeout exceeded',
  ]);
});

test('reports name the member until they have signed out', () => {
  setSentryUser('7', 'mirel');
  errorReports.captureMessage('signed in');
  clearSentryUser();
  errorReports.captureMessage('signed out');
  expect(collected).toMatchObject([
    { user: { id: '7', federation: 'mirel' }, tags: { federation: 'mirel' } },
    { user: undefined, tags: {} },
  ]);
  // `toMatchObject` accepts additional tags beside an empty object, so only this exact comparison
  // shows that the federation tag is gone.
  expect(collected[1]?.tags).toEqual({});
});
