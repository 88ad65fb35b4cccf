import { followScreens, getCurrentRoute } from '@/shell/navigation-service';

/**
 * The pause before a prompt: phones don't show a sheet that opens while another closes or while
 * screens move, and the queue would wait for it for ever.
 */
const SETTLE_MS = 500;

export interface Prompt {
  /** Names of the screens over which it may open. */
  over: readonly string[];
  onTurn(isOpen: boolean): void;
}

let waiting: readonly Prompt[] = [];
let open: Prompt | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const covers = new Set<object>();

const fits = ({ over }: Prompt) => over.includes(getCurrentRoute()?.name ?? '');

function openNext() {
  timer = undefined;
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
  timer = waiting.length > 0 ? setTimeout(openNext, SETTLE_MS) : undefined;
}

followScreens(settle);

/** Screens have begun or ended a movement, which on a busy phone is long after their change. */
export function screensMove(): void {
  if (timer) settle();
}

/** Queues a prompt. The returned function takes it out of the queue, or ends its turn. */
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
