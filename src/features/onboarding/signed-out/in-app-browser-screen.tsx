import { useEffect } from 'react';
import { openLoginInAppBrowser } from '@/session/identity';
import { LoadingView } from '@/session/user-provider';

/** What lies behind the login page while the system shows it over the app. */
export default function InAppBrowserScreen() {
  useEffect(() => {
    openLoginInAppBrowser();
  }, []);

  return <LoadingView />;
}
