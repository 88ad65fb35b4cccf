/*
 * Checks that a screen whose texts fail to load shows the alert, and recovers when its button is
 * pressed. The loader throws while `isOffline` is true, and the test clears that flag before the
 * press.
 */
import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text, View } from 'react-native';
import { buildCache, init, useTranslation } from '@/shell/i18n';
import { withErrorBoundary } from './with-error-boundary';

const Screen = withErrorBoundary(function Screen() {
  const { t } = useTranslation('booking');
  return <Text>{t('unknown_error.title')}</Text>;
});

afterEach(() => {
  jest.restoreAllMocks();
});

it('says so when the texts of a screen cannot be loaded, and loads them on demand', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  let isOffline = true;
  init({
    namespaces: ['booking', 'code_cross'],
    staging: false,
    language: 'en',
    fallbackLoader: {
      getNamespaceFallback: async () => {
        if (isOffline) throw new Error('Offline');
        return { 'unknown_error.title': 'Your class' };
      },
    },
    cache: buildCache(),
    enableOTAUpdate: false,
    track: { sendEvent: () => {} },
  });
  await renderAsync(
    <View>
      <Suspense>
        <Screen />
      </Suspense>
    </View>,
  );
  // The alert's own namespace fails through the same loader, so these are the built-in words.
  await screen.findByText('Something went wrong');

  isOffline = false;
  await new Promise((resolve) => setTimeout(resolve, 600));
  await fireEventAsync.press(screen.getByText('Try again'));
  // This text exists in the loader's answer alone, so finding it proves that the texts were asked
  // for again.
  await screen.findByText('Your class');
});
