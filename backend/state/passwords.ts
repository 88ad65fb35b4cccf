import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export interface Digest {
  salt: string;
  hash: string;
  cost: number;
}

/** The seeded members' password is no secret and its digest is never stored, so it can be quick. */
const costs = { shared: 2 ** 10, own: 2 ** 14 };

function digest(password: string, cost: number, salt = randomBytes(16).toString('hex')): Digest {
  return { salt, cost, hash: scryptSync(password, salt, 32, { N: cost }).toString('hex') };
}

/** One password for the seeded members, and one each for who chooses their own. */
export class Passwords {
  private readonly shared: Digest;
  own: Record<string, Digest> = {};

  constructor(shared: string) {
    this.shared = digest(shared, costs.shared);
  }

  set(memberName: string, password: string): void {
    this.own[memberName] = digest(password, costs.own);
  }

  isRight(memberName: string, password: string): boolean {
    const { salt, hash, cost } = this.own[memberName] ?? this.shared;
    return timingSafeEqual(Buffer.from(digest(password, cost, salt).hash), Buffer.from(hash));
  }
}
