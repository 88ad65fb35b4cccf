import { followScreens, getCurrentRoute } from '@/shell/navigation-service';

/** Time for what just closed to be gone: a phone shows no sheet that opens while another leaves. */
const SETTLE_MS = 500;

export interface Prompt {
  /** The screens that it may cover. */
  over: readonly string[];
  onTurn(isOpen: boolean): void;
}

let waiting: readonly Prompt[] = [];
let open: Prompt | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const covers = new Set<object>();

const fits = ({ over }: Prompt) => over.includes(getCurrentRoute()?.name ?? '');

function openNext() {
  if (covers.size > 0) return;
  open = waiting.find(fits);
  open?.onTurn(true);
}

function settle() {
  if (open && waiting.includes(open) && fits(open)) return;
  const closed = open;
  open = undefined;
  closed?.onTurn(false);
  clearTimeout(timer);
  if (waiting.length > 0) timer = setTimeout(openNext, SETTLE_MS);
}

followScreens(settle);

/** Waits for a turn, first come, first served. Returns the way to withdraw, or to end the turn. */
export function waitForTurn(prompt: Prompt): () => void {
  waiting = [...waiting, prompt];
  settle();
  return () => {
    waiting = waiting.filter((other) => other !== prompt);
    settle();
  };
}

/** No prompt opens before the returned function is called. */
export function cover(): () => void {
  const mark = {};
  covers.add(mark);
  settle();
  return () => {
    covers.delete(mark);
    settle();
  };
}
