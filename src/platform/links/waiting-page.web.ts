/**
 * Fills a still empty window with a spinner and a line of text. The styles go into that window's
 * own document, because those of the opening page don't reach it.
 */
const css = `
html { height: 100%; background: #fcf8eb; }
body {
  display: grid; place-content: center; justify-items: center; gap: 20px; height: 100%; margin: 0;
  color: #4e4870; font: 500 16px/1.4 Inter, system-ui, sans-serif;
}
i {
  box-sizing: border-box; width: 40px; height: 40px;
  border: 4px solid #f0e0ff; border-top-color: #6b3be8; border-radius: 50%;
  animation: turn .9s linear infinite;
}
@keyframes turn { to { rotate: 1turn; } }
@media (prefers-reduced-motion: reduce) { i { animation: none; } }
`;

/** Draws what an empty window shows until its page comes. */
export function showWaiting({ document: page }: Window, words: string): void {
  // The bare `document` is the opener's, whose language the new page takes over for screen
  // readers.
  page.documentElement.lang = document.documentElement.lang;
  page.title = words;
  const style = page.createElement('style');
  style.textContent = css;
  page.head.append(style);
  const text = page.createElement('span');
  // Set as text, so markup in the words isn't parsed.
  text.textContent = words;
  page.body.append(page.createElement('i'), text);
}
