/*
 * Checks how a failure becomes the content of a feedback screen, and what runs when its controls
 * are pressed. The first group gives `handleCustomError` an error with up to three sets of
 * options, then looks at the chosen title and at what the handlers receive. The second group
 * presses the controls that `feedbackErrorType` returns and records tracking, navigation and the
 * caller's handler in one list, so that their order can be compared.
 */
import { service } from '@/shell/reporting';
import { handleCustomError } from './error-contents';
import { feedbackErrorType } from './tracked-error-contents';

const offline = new Error('Network request failed');
const timeout = new Error('Timeout exceeded');
const refusal = { type: 'attention', title: 'Not today', message: 'Closed', action: 'Ok' };
const withCode = (code: unknown) => ({ errors: [{ extensions: { code } }] });

const options = () => ({ onButtonPress: jest.fn(), onClose: jest.fn() });

describe('handleCustomError', () => {
  it.each([
    ['a lost connection', offline, 'feedback.network_error.title'],
    ['a time-out', timeout, 'feedback.network_error.title'],
    ['a refusal in the words of the server', withCode(refusal), 'Not today'],
    ['the same from older code', { graphQLErrors: withCode(refusal).errors }, 'Not today'],
    ['a code without a type', withCode({ title: 'x' }), 'feedback.generic_error.title'],
    ['a code that is a text', withCode('NOT_FOUND'), 'feedback.generic_error.title'],
    ['an answer without details', { errors: [{}] }, 'feedback.generic_error.title'],
    ['nothing at all', undefined, 'feedback.generic_error.title'],
  ])('finds the words for %s', (_, error, title) => {
    // With all three sets given, the error alone decides which texts are used.
    const all = { customError: options(), networkError: options(), unknownError: options() };
    expect(handleCustomError({ error, ...all })).toMatchObject({ type: 'attention', title });
  });

  it('uses the general texts for errors that the caller does not handle', () => {
    const unknownError = options();
    // Without `networkError` the connection branches are skipped, and without `customError` the
    // server's code isn't read, so both errors end in `handleUnknownError`.
    for (const error of [offline, withCode(refusal)]) {
      expect(handleCustomError({ error, unknownError })).toMatchObject({
        title: 'feedback.generic_error.title',
        onButtonPress: unknownError.onButtonPress,
      });
    }
  });

  it('passes the error to the handlers, and takes the other values from the caller', () => {
    const customError = { ...options(), type: 'informative' };
    const content = handleCustomError({
      error: withCode(refusal),
      customError,
      unknownError: options(),
    });
    content.onButtonPress();
    content.onClose?.();
    expect(content.type).toBe('informative');
    // The press above passed no arguments: the wrapper adds the code. It is rebuilt from the
    // error, so it equals `refusal` field by field without being the same object.
    expect(customError.onButtonPress).toHaveBeenCalledWith(refusal);
    expect(customError.onClose).toHaveBeenCalledWith(refusal);
  });
});

describe('feedbackErrorType', () => {
  it.each([
    ['PVNoInternet', 'no_internet_retried', offline],
    ['PVTimeoutError', 'timeout_retried', timeout],
    ['PVGenericError', 'generic_error_retried', new Error('?')],
  ])('tracks %s, then %s, leads on and asks the caller last', (view, pressed, error) => {
    const steps: unknown[] = [];
    // `push` returns the new length, at least 1, so the mock both records the name and answers
    // `true`.
    const send = jest
      .spyOn(service, 'send')
      .mockImplementation((name) => Boolean(steps.push(name)));
    const content = feedbackErrorType({
      error,
      routeName: 'Explore',
      navigation: { navigate: (...to) => steps.push(to) },
      onButtonPress: () => steps.push('button'),
    });
    expect(content.trackEvent).toEqual({ name: view });
    content.onButtonPress();
    content.onClose?.();
    // The list holds these steps twice because the button and the close control must do the same.
    // The view's event is missing from it, since the content merely carries that one for the
    // screen to send.
    const once = [pressed, ['Explore', {}], 'button'];
    expect(steps).toEqual([...once, ...once]);
    send.mockRestore();
  });

  it('does not navigate if the caller handles the close button', () => {
    const navigate = jest.fn();
    const onClosePress = jest.fn();
    const navigation = { navigate };
    feedbackErrorType({
      error: offline,
      routeName: 'Explore',
      navigation,
      onClosePress,
    }).onClose?.();
    expect(onClosePress).toHaveBeenCalledTimes(1);
    expect(navigate).not.toHaveBeenCalled();
  });
});
