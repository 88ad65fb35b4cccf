import type { GestureResponderEvent, View } from 'react-native';
import { endWait, notePress, refusePress, startWait, waitOf } from './guard';
import { beginPress, hasMovedHere, rememberPress } from './place';
import { showWaits, timeOf } from './surface';

/** What the guard knows of a control. */
export interface Control {
  element: View | null;
  /** What it says, and for a final control also the question around it. */
  words?: string;
  isFinal?: boolean;
}

const finalControls = new Set<Control>();

export function arrive(): void {
  startWait();
  showWaits();
  for (const control of finalControls) {
    startWait(control, true);
    showWaits(control);
  }
}

/** Call it after each rendering of the control. */
export function notice(control: Control, words: string): void {
  if (control.words === words) return;
  control.words = words;
  if (control.isFinal) finalControls.add(control);
  startWait(control, control.isFinal);
  showWaits(control);
}

export function forget(control: Control): void {
  control.words = undefined;
  finalControls.delete(control);
  endWait(control);
}

function placeOf({ pageX, pageY }: Partial<GestureResponderEvent['nativeEvent']>) {
  return pageX || pageY ? { x: pageX ?? 0, y: pageY ?? 0 } : undefined;
}

/** Whether the press counts. */
export function takesPress(control: Control, event?: GestureResponderEvent): boolean {
  const { element } = control;
  const at = timeOf(event);
  const press = { element, place: placeOf(event?.nativeEvent ?? {}) };
  beginPress(at);
  const takes = !hasMovedHere(press) && waitOf(undefined, at) + waitOf(control, at) === 0;
  if (takes) {
    notePress(at);
    rememberPress(press);
  } else {
    refusePress(control, at);
    showWaits();
  }
  return takes;
}
