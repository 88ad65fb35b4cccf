import { ApolloProvider } from '@apollo/client/react';
import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { GlobalOverlayManager, GlobalOverlayUI } from '@/components/overlay';
import { ThemeProvider } from '@/design-system/older';
import { TextsSuspense } from '@/shell/i18n';
import { client } from './client';
import { AppErrorBoundary } from './error-fallback';
import { persistor, store } from './store';

const { ref: overlayRef } = GlobalOverlayManager;

/** What everything in the app may rely on. Only the overlay does not wait for the stored state. */
export function Providers({ children }: { children: ReactNode }) {
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <ThemeProvider theme="EndUser">
        <AppErrorBoundary>
          <ApolloProvider client={client}>
            <StoreProvider store={store}>
              <PersistGate persistor={persistor}>{children}</PersistGate>
            </StoreProvider>
            {/* An overlay that waits for its texts must not hide the app below it. */}
            <TextsSuspense>
              <GlobalOverlayUI ref={overlayRef} />
            </TextsSuspense>
          </ApolloProvider>
        </AppErrorBoundary>
      </ThemeProvider>
    </SafeAreaProvider>
  );
}
