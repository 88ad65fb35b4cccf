import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

export interface Digest {
  salt: string;
  hash: string;
  cost: number;
}

/**
 * The cost of hashing. The seeded members' password is public and its hash isn't stored, so it can
 * be fast.
 */
const costs = { shared: 2 ** 10, own: 2 ** 14 };

function digest(password: string, cost: number, salt = randomBytes(16).toString('hex')): Digest {
  return { salt, cost, hash: scryptSync(password, salt, 32, { N: cost }).toString('hex') };
}

/** One password for all seeded members, and one for each member who has signed up. */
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
