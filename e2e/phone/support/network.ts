import { runInThisContext } from 'node:vm';
import { Platform } from 'react-native';
import { fieldsOf } from '@/shell/helpers';

export const nodeFetch: typeof fetch = runInThisContext('fetch');
const NodeAbortController: typeof AbortController = runInThisContext('AbortController');

let isCut = false;

/** Stops all answers, so that no code of the app runs after its test file. */
export function cutNetwork() {
  isCut = true;
}

type ChangeAnswer = (operation: string, data: unknown) => unknown;

let change: ChangeAnswer | undefined;

/** Changes the data of each operation's answer on its way to the app, until the next call. */
export function changeAnswers(by: ChangeAnswer | undefined) {
  change = by;
}

async function changed(answer: Response, operation: string): Promise<Response> {
  if (!change || !answer.ok) return answer;
  const by = change;
  const said = await answer.json();
  const body = JSON.stringify({ ...said, data: by(operation, said.data) });
  return Reflect.construct(answer.constructor, [body, answer]);
}

/** When the operations were last answered; never, while one is under way. */
const answeredAt = new Map<string, number>();

/** Whether the app has had the answers to these operations, or to all, and time to draw them. */
export const areAnswered = (operations: Iterable<string> = answeredAt.keys()) =>
  [...operations].every((name) => performance.now() - (answeredAt.get(name) ?? 0) > 30);

async function answerTo(sent: Uint8Array | null, asked: Promise<Response>): Promise<Response> {
  if (!sent) return asked;
  const operation = String(fieldsOf(JSON.parse(Buffer.from(sent).toString())).operationName);
  answeredAt.set(operation, Infinity);
  try {
    return await changed(await asked, operation);
  } finally {
    answeredAt.set(operation, performance.now());
  }
}

const unlessCut = <T>(work: Promise<T>) =>
  work.finally(() => (isCut ? new Promise(() => {}) : undefined));

/**
 * Replaces the native part of Expo's `fetch` by Node's. The JavaScript part is the same as on
 * phones.
 */
export class NativeResponse {
  answer = new Response();
  private heard: [name: string, listener: (value?: unknown) => void][] = [];

  addListener(name: string, listener: (value?: unknown) => void) {
    this.heard.push([name, listener]);
  }
  removeListener(name: string, listener: unknown) {
    this.heard = this.heard.filter((known) => known[0] !== name || known[1] !== listener);
  }
  removeAllListeners(name: string) {
    this.heard = this.heard.filter(([known]) => known !== name);
  }
  private emit(name: string, value?: unknown) {
    for (const [known, listener] of this.heard) if (known === name) listener(value);
  }

  get status() {
    return this.answer.status;
  }
  get statusText() {
    return this.answer.statusText;
  }
  get url() {
    return this.answer.url;
  }
  get redirected() {
    return this.answer.redirected;
  }
  get _rawHeaders() {
    return [...this.answer.headers];
  }

  async text() {
    return (await this.wholeBody()).toString();
  }
  async arrayBuffer() {
    return new Uint8Array(await this.wholeBody()).buffer;
  }

  /**
   * The body of an answer that breaks off: on iOS it never ends, and on Android it ends with what
   * has arrived.
   */
  private async wholeBody(): Promise<Buffer> {
    const reader = this.answer.body?.getReader();
    const chunks: Uint8Array[] = [];
    try {
      while (reader) {
        const { value } = await unlessCut(reader.read());
        if (!value) break;
        chunks.push(value);
      }
    } catch {
      if (Platform.OS === 'ios') await new Promise(() => {});
    }
    return Buffer.concat(chunks);
  }
  async startStreaming() {
    this.stream().catch((error) => this.emit('didFailWithError', String(error)));
    return null;
  }
  cancelStreaming() {}

  private async stream() {
    const reader = this.answer.body?.getReader();
    while (reader) {
      const { value } = await unlessCut(reader.read());
      if (!value) break;
      this.emit('didReceiveResponseData', new Uint8Array(value));
    }
    this.emit('didComplete');
  }
}

interface NativeInit extends Pick<RequestInit, 'method' | 'redirect'> {
  headers: [string, string][];
}

export class NativeRequest {
  private readonly stop = new NodeAbortController();

  constructor(private readonly response: NativeResponse) {}

  async start(url: string, { method, headers, redirect }: NativeInit, body: Uint8Array | null) {
    for (const [name, value] of headers) {
      // Android throws on such headers, while browsers send them.
      if (/[^\t\x20-\x7e]/.test(value)) console.error(`The header "${name}" is not ASCII`);
    }
    const { signal } = this.stop;
    const asked = unlessCut(
      nodeFetch(url, { method, headers, redirect, signal, body: body && Buffer.from(body) }),
    );
    this.response.answer = await (/\/(frontdoor|bff)\//.test(url) ? answerTo(body, asked) : asked);
  }

  cancel() {
    this.stop.abort();
  }
}
