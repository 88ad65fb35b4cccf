import type { GestureResponderEvent } from 'react-native';
import { endWait, notePress, seeNow, startRest, startWait, waitOf } from './guard';
import { beginPress, forgetPress, hasMovedHere, rememberPress } from './place';
import { showWaits, timeOf, whenDrawn } from './surface';
import type { Waiting } from './types';

/** What the guard knows of a control. */
export interface Control extends Waiting {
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
  forgetPress();
  begin();
  // One that still waits is being read already, as when its sheet comes to rest.
  for (const control of finalControls) if (waitOf(control) === 0) begin(control);
}

/** For what has slid into its place, after `arrive` was called as it began to. */
export function comeToRest(): void {
  startRest();
  showWaits();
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
  notePress(at);
  if (takes) {
    rememberPress(press);
  } else {
    control.showEarly?.();
    showWaits();
  }
  return takes;
}
