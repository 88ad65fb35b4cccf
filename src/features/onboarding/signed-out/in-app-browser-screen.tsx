import { useEffect } from 'react';
import { openLoginInAppBrowser } from '@/session/identity';
import { LoadingView } from '@/session/user-provider';

/** The screen behind the login page, which the system shows above the app. */
export default function InAppBrowserScreen() {
  useEffect(() => {
    openLoginInAppBrowser();
  }, []);

  return <LoadingView />;
}
