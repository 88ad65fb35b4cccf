import {
  createContext,
  type RefObject,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import { type GestureResponderEvent, Pressable as SystemPressable, View } from 'react-native';
import { type Control, forget, notice, takesPress } from './control';
import { notePress } from './guard';
import type * as Contract from './types';

const QuestionContext = createContext<RefObject<View | null> | undefined>(undefined);

/** True for controls that never move. */
export const FreeContext = createContext(false);

/** Times and amounts in a question may count on while it is read. */
const withoutNumbers = (text: string) => text.replace(/\d+/g, '');

export const Pressable: Contract.Pressable = ({ ref, isFinal = false, onPress, ...others }) => {
  const element = useRef<View>(null);
  const question = use(QuestionContext);
  const isFree = use(FreeContext);
  const control = useRef<Control>({ element: null, isFinal });
  const label = others.accessibilityLabel ?? others['aria-label'] ?? '';

  function look() {
    control.current.element = element.current;
    const about = isFinal ? withoutNumbers(question?.current?.textContent ?? '') : '';
    notice(control.current, [label, element.current?.textContent, about].join());
  }

  // After each rendering, because what is drawn inside may say something else.
  useLayoutEffect(() => {
    if (!isFree) look();
  });
  // Again for a final control, because the question around it is there only now.
  useEffect(() => {
    if (isFinal) look();
  });
  useLayoutEffect(() => {
    const known = control.current;
    return () => forget(known);
  }, []);
  useImperativeHandle<View | null, View | null>(ref, () => element.current, []);

  function press(event: GestureResponderEvent) {
    // The question may have changed without a new rendering of its answers.
    if (isFinal) look();
    if (isFree) notePress();
    if (isFree || takesPress(control.current, event)) onPress?.(event);
  }

  return <SystemPressable {...others} ref={element} onPress={onPress && press} />;
};

export const Question: Contract.Question = ({ children }) => {
  const frame = useRef<View>(null);
  return (
    <QuestionContext value={frame}>
      <View ref={frame} style={{ display: 'contents' }}>
        {children}
      </View>
    </QuestionContext>
  );
};
