import type { GestureResponderEvent, View } from 'react-native';
import { endWait, notePress, refusePress, seeNow, startWait, waitOf } from './guard';
import { beginPress, hasMovedHere, rememberPress } from './place';
import { showWaits, timeOf, whenDrawn } from './surface';

/** What the guard knows of a control. */
export interface Control {
  element: View | null;
  /** What it says, and for a final control also the question around it. */
  words?: string;
  isFinal?: boolean;
}

const finalControls = new Set<Control>();

function begin(control?: Control) {
  startWait(control, control?.isFinal);
  showWaits(control);
  whenDrawn(seeNow);
}

export function arrive(): void {
  begin();
  // One that still waits is being read already, as when its sheet comes to rest.
  for (const control of finalControls) if (waitOf(control) === 0) begin(control);
}

/** Call it after each rendering of the control. */
export function notice(control: Control, words: string): void {
  if (control.words === words) return;
  control.words = words;
  if (control.isFinal) finalControls.add(control);
  begin(control);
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
