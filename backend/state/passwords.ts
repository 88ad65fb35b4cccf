import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

function digest(password: string, salt: Buffer): Buffer {
  return scryptSync(password, salt, 32, { N: 1024 });
}

/** One password for the seeded members, and one each for who signs up later. */
export class Passwords {
  private readonly salt = randomBytes(16);
  private readonly shared: Buffer;
  private readonly own = new Map<string, Buffer>();

  constructor(shared: string) {
    this.shared = digest(shared, this.salt);
  }

  set(memberName: string, password: string): void {
    this.own.set(memberName, digest(password, this.salt));
  }

  isRight(memberName: string, password: string): boolean {
    const expected = this.own.get(memberName) ?? this.shared;
    return timingSafeEqual(digest(password, this.salt), expected);
  }

  forgetNew(): void {
    this.own.clear();
  }
}
