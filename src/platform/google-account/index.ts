import { requireNativeModule } from 'expo';
import { buildConstants } from '../build-constants';
import { inProgress, noPlayServices } from './failures';
import type { GoogleAccount, GoogleSignInClient } from './types';

export { statusCodes } from './failures';
export type * from './types';

interface NativeGoogleAccount {
  hasPlayServices(): Promise<boolean>;
  choose(webClientId: string): Promise<GoogleAccount | null>;
  forget(): Promise<void>;
}

const native = () => requireNativeModule<NativeGoogleAccount>('KestovaGoogleAccount');

let isChoosing = false;

export const googleSignIn: GoogleSignInClient = {
  async hasPlayServices() {
    if (!(await native().hasPlayServices())) throw noPlayServices();
  },
  async signIn() {
    if (isChoosing) throw inProgress();
    isChoosing = true;
    try {
      const user = await native().choose(buildConstants.GOOGLE_OAUTH_CLIENT_ID ?? '');
      return user ? { type: 'success', user } : { type: 'cancelled' };
    } finally {
      isChoosing = false;
    }
  },
  signOut: async () => native().forget(),
};
