import { lazy, Suspense } from 'react';
import { isUserLogged } from '@/session/user';
import { StorageKeysDictionary } from '@/shell/constants';
import { useStorage } from '@/shell/storage';
import { useAppSelector, useConfig } from '@/store';

// If this code can't be loaded, no steps are uploaded at this start. A challenge's page does it
// later.
const UploadOnOpening = lazy(() =>
  import('./upload-on-opening').catch(() => ({ default: () => null })),
);

/** Uploads steps when the app opens. Its code is loaded only for members who share their steps. */
export function HealthDataSync() {
  const isLogged = useAppSelector(isUserLogged);
  const isEnabled = useConfig('enableSaveHealthDataOnAppOpening');
  const [allowed] = useStorage(StorageKeysDictionary.ALLOWED_ASK_FOR_PERMISSION);
  if (!isLogged || !isEnabled || allowed !== 'true') return null;
  return (
    <Suspense>
      <UploadOnOpening />
    </Suspense>
  );
}
