import { lazy, Suspense } from 'react';
import { isUserLogged } from '@/session/user';
import { StorageKeysDictionary } from '@/shell/constants';
import { useStorage } from '@/shell/storage';
import { useAppSelector, useConfig } from '@/store';

// Without its code there is no upload at this opening; a challenge's page makes up for it.
const UploadOnOpening = lazy(() =>
  import('./upload-on-opening').catch(() => ({ default: () => null })),
);

/** Uploads steps when the app opens. The code for it loads only for members who share theirs. */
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
