import { CONTROLS, HEADINGS, isReachable } from './title.web';

/** A control of the screen, and the row of a list in which it stands. */
export interface ControlPlace {
  control: HTMLElement;
  /** Whether the Tab key stopped at it. */
  isStop: boolean;
  /** The largest part of the screen in which no other control has the same name. */
  row: HTMLElement;
  /** What tells the row from others, should the list be drawn anew. */
  rowWords: string;
  /** False for a control whose name no other on the screen has; its row is all of the screen. */
  isInList: boolean;
  /** What it stands in, from the inside out, each row of a list with the next one and the one before. */
  surroundings: readonly HTMLElement[];
}

const hasSameName = (one: Element, other: Element) =>
  one.textContent === other.textContent &&
  one.getAttribute('aria-label') === other.getAttribute('aria-label');

const withSameName = (within: Element, control: Element) =>
  [...within.querySelectorAll<HTMLElement>(CONTROLS)].filter((each) => hasSameName(each, control));

/** Distances and times in a row change while it remains the same. */
const wordsIn = (row: Element) => row.textContent?.replace(/\d+/g, '') ?? '';

function findRow(
  screen: HTMLElement,
  control: HTMLElement,
  sameName = withSameName(screen, control),
) {
  const others = sameName.filter((each) => each !== control);
  let row = control;
  while (
    row.parentElement &&
    row.parentElement !== screen &&
    !others.some((other) => row.parentElement?.contains(other))
  ) {
    row = row.parentElement;
  }
  return row;
}

function surroundingsOf(screen: HTMLElement, control: HTMLElement, ownRow?: HTMLElement) {
  const parts: (Element | null)[] = [];
  for (let part: Element | null = control; part && part !== screen; part = part.parentElement) {
    parts.push(part);
    if (part === ownRow || part.role === 'listitem')
      parts.push(part.nextElementSibling, part.previousElementSibling);
  }
  return parts.filter((part) => part instanceof HTMLElement);
}

export function placeOf(screen: HTMLElement, control: HTMLElement): ControlPlace {
  const sameName = withSameName(screen, control);
  const row = findRow(screen, control, sameName);
  const isInList = sameName.length > 1;
  return {
    control,
    isStop: control.tabIndex >= 0,
    row,
    rowWords: wordsIn(row),
    isInList,
    surroundings: surroundingsOf(screen, control, isInList ? row : undefined),
  };
}

/** Of photos and the like the Tab key stops only at the current one. */
function findCurrent(screen: HTMLElement, control: HTMLElement) {
  const isStop = (each: HTMLElement) => each.tabIndex >= 0 && isReachable(each);
  let group = control.parentElement;
  while (group && screen.contains(group)) {
    const current = [...group.querySelectorAll<HTMLElement>(CONTROLS)].find(isStop);
    if (current) return current;
    group = group.parentElement;
  }
  return control;
}

/** The control itself, or the one that has taken its place. */
export function findAgain(screen: HTMLElement, place: ControlPlace): HTMLElement | undefined {
  const { control, isStop, row, rowWords, isInList } = place;
  if (isReachable(control))
    return isStop && control.tabIndex < 0 ? findCurrent(screen, control) : control;
  const hasRow = row.isConnected;
  const found = withSameName(hasRow ? row : screen, control).filter(isReachable);
  if (hasRow || !isInList) return found[0];
  return found.find((each) => wordsIn(findRow(screen, each)) === rowWords);
}

/** Whether there is something to read on from. An alert goes by itself. */
function hasWords(part: HTMLElement) {
  const texts = document.createTreeWalker(part, NodeFilter.SHOW_TEXT);
  while (texts.nextNode())
    if (!texts.currentNode.parentElement?.closest('[aria-live]')) return true;
  return false;
}

/**
 * What is nearest to a control that has gone: the rest of its row, the next row, or the heading of the
 * part in which it stood. If that is all of the screen, there is nothing nearer than the title.
 */
export function findNearest({ surroundings }: ControlPlace, title?: HTMLElement) {
  const part = surroundings.find((each) => isReachable(each) && hasWords(each));
  if (!part || (title && part.contains(title)) || part.querySelector('[aria-busy="true"]')) return;
  return part.role === 'listitem' ? part : (part.querySelector<HTMLElement>(HEADINGS) ?? part);
}
