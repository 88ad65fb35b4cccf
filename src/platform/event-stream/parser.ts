interface ParsedEvent {
  type: string;
  data: string;
  lastEventId: string;
}

interface StreamParser {
  /**
   * Reads the next piece of the stream, which may be cut anywhere. Returns the events that it
   * completes.
   */
  push(text: string): ParsedEvent[];
  lastEventId(): string;
  /** How long the server asks to wait before connecting again, once it has said so. */
  retryMs(): number | undefined;
}

/** Reads the text form of server-sent events, as the HTML standard sets it out. */
export function createStreamParser(): StreamParser {
  let rest = '';
  let first = true;
  let type = '';
  let data: string[] = [];
  let id = '';
  let retry: number | undefined;

  const fields: Record<string, (value: string) => void> = {
    event: (value) => {
      type = value;
    },
    data: (value) => data.push(value),
    id: (value) => {
      if (!value.includes('\0')) id = value;
    },
    retry: (value) => {
      if (/^\d+$/.test(value)) retry = Number(value);
    },
  };

  function complete(): ParsedEvent | undefined {
    const event = { type: type || 'message', data: data.join('\n'), lastEventId: id };
    const hasData = data.length > 0;
    type = '';
    data = [];
    return hasData ? event : undefined;
  }

  function readLine(line: string): ParsedEvent | undefined {
    if (line === '') return complete();
    const [, name = '', value = ''] = /^([^:]*):? ?([\s\S]*)$/.exec(line) ?? [];
    if (Object.hasOwn(fields, name)) fields[name]?.(value);
    return undefined;
  }

  return {
    push(text) {
      rest += text;
      if (first && rest !== '') {
        rest = rest.replace(/^\uFEFF/, '');
        first = false;
      }
      // A carriage return at the end may be the first half of a line break, so it waits for the
      // next piece.
      const cut = rest.endsWith('\r') ? rest.length - 1 : rest.length;
      const lines = rest.slice(0, cut).split(/\r\n|\r|\n/);
      rest = (lines.pop() ?? '') + rest.slice(cut);
      return lines.map(readLine).filter((event) => event !== undefined);
    },
    lastEventId: () => id,
    retryMs: () => retry,
  };
}
