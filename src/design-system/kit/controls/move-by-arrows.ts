type KeyPress = { nativeEvent: { key: string }; preventDefault: () => void };

const STEPS: Readonly<Record<string, number>> = {
  ArrowDown: 1,
  ArrowRight: 1,
  ArrowUp: -1,
  ArrowLeft: -1,
};

/** Moves the choice with the arrow keys. The tab key reaches only one element of such a group. */
export function moveByArrows(index: number, count: number, move: (next: number) => void) {
  const onKeyDown = (event: KeyPress): void => {
    const step = STEPS[event.nativeEvent.key];
    if (!step) return;
    event.preventDefault();
    move((index + step + count) % count);
  };
  return { onKeyDown };
}
