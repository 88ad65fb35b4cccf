import { useEffect } from 'react';
import { openLoginInAppBrowser } from '@/session/identity';
import { LoadingScreen } from '../loading-screen';

/** What lies behind the login page while the system shows it over the app. */
export default function InAppBrowserScreen() {
  useEffect(() => {
    openLoginInAppBrowser();
  }, []);

  return <LoadingScreen />;
}
