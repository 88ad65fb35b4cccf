const RealDate = Date;
let shiftMs = 0;

export const realNow = () => RealDate.now();
const now = () => realNow() + shiftMs;

/** Moves only the date. Jest's fake clock would also stop the timers. */
export function shiftDeviceClock(ms: number) {
  shiftMs = ms;
  globalThis.Date = new Proxy(RealDate, {
    construct: (target, given, kind) =>
      Reflect.construct(target, given.length > 0 ? given : [now()], kind),
    get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
  });
}
