import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { readToken } from '../identity/tokens';
import type { State } from '../state/state';
import type { Member } from '../world/members/member';

/** The member whose session the app has stored in the site's cookies. */
export async function visitor(state: State, c: Context): Promise<Member | undefined> {
  const token = getCookie(c, 'x_session');
  return token ? (await readToken(state, token, 'access'))?.member : undefined;
}
