import { CodedError } from '../coded-error';
import { fakeDevice, noteRequest } from '../fake-device/index.web';
import { inProgress, noPlayServices } from './failures';
import type { GoogleSignInClient } from './types';

export { statusCodes } from './failures';
export type * from './types';

/** Each sign-out switches to the other one of two accounts. */
let signOuts = 0;

export const googleSignIn: GoogleSignInClient = {
  async hasPlayServices() {
    if (fakeDevice().googleAccount === 'no-play-services') throw noPlayServices();
  },
  async signIn() {
    noteRequest('google-sign-in');
    const { googleAccount } = fakeDevice();
    if (googleAccount === 'in-progress') throw inProgress();
    if (googleAccount === 'failing') throw new CodedError('INTERNAL_ERROR', 'The chooser failed');
    if (googleAccount === 'canceled') return { type: 'cancelled' };
    const id = signOuts % 2 === 0 ? 'robin.walker' : 'robin.at.work';
    const email = googleAccount === 'no-email' ? null : `${id}@example.com`;
    const names = { name: 'Robin Walker', givenName: 'Robin', familyName: 'Walker' };
    return { type: 'success', user: { id, email, photo: null, ...names } };
  },
  async signOut() {
    noteRequest('google-sign-out');
    signOuts += 1;
  },
};
