import { followScreens, getCurrentRoute } from '@/shell/navigation-service';

/**
 * The pause before a prompt: phones don't show a sheet that opens while another closes or while
 * screens move, and the queue would wait for it for ever.
 */
const SETTLE_MS = 500;

/** How long the prompt whose turn it is may take to show something. */
const PATIENCE_MS = 5000;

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
  if (!open) return;
  open.onTurn(true);
  settle();
}

/** Ends a turn in which nothing shows, whatever has become of the prompt. */
function passOver() {
  waiting = waiting.filter((prompt) => prompt !== open);
  settle();
}

function settle() {
  clearTimeout(timer);
  timer = undefined;
  if (open && waiting.includes(open) && fits(open)) {
    if (covers.size === 0) timer = setTimeout(passOver, PATIENCE_MS);
    return;
  }
  const closed = open;
  open = undefined;
  closed?.onTurn(false);
  if (waiting.length > 0) timer = setTimeout(openNext, SETTLE_MS);
}

followScreens(settle);

/** Screens have begun or ended a movement, which on a busy phone is long after their change. */
export function screensMove(): void {
  if (timer && !open) settle();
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
