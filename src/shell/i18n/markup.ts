interface MarkedText {
  tag: string;
  content: readonly MarkupNode[];
}

export type MarkupNode = string | MarkedText;

const tagPattern = /<(\/?)([a-z][\w-]*)\s*(\/?)>/gi;

/**
 * Splits a text at the tags of the given names; marks of other tags are left out and their words
 * stay. Some texts end a span with "<link/>", so that form closes a span that is open.
 */
export function parseMarkup(text: string, tags: readonly string[]): readonly MarkupNode[] {
  const root: MarkupNode[] = [];
  const open: { tag: string; content: MarkupNode[] }[] = [];
  const add = (...nodes: readonly MarkupNode[]) => (open.at(-1)?.content ?? root).push(...nodes);
  const close = (tag: string) => {
    while (open.some((span) => span.tag === tag)) {
      const span = open.pop();
      if (span) add(span);
      if (span?.tag === tag) return;
    }
  };
  let end = 0;
  for (const match of text.matchAll(tagPattern)) {
    const [mark, slash, tag = '', selfClosing] = match;
    if (match.index > end) add(text.slice(end, match.index));
    end = match.index + mark.length;
    if (!tags.includes(tag)) continue;
    if (slash || (selfClosing && open.some((span) => span.tag === tag))) close(tag);
    else if (selfClosing) add({ tag, content: [] });
    else open.push({ tag, content: [] });
  }
  if (end < text.length) add(text.slice(end));
  for (const { tag } of [...open].reverse()) close(tag);
  return root;
}
