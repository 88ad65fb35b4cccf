import {
  createContext,
  type RefObject,
  use,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { type GestureResponderEvent, Pressable as SystemPressable, View } from 'react-native';
import { type Control, forget, notice, takesPress } from './control';
import { notePress, waitOf } from './guard';
import type * as Contract from './types';

const QuestionContext = createContext<RefObject<View | null> | undefined>(undefined);

/** True for controls that never move. */
export const FreeContext = createContext(false);

/** Times and amounts in a question may count on while it is read. */
const withoutNumbers = (text: string) => text.replace(/\d+/g, '');

const notYet = { opacity: 0.4 };

const dim =
  (style: Contract.PressableProps['style']): Contract.PressableProps['style'] =>
  (state) => [typeof style === 'function' ? style(state) : style, notYet];

export const Pressable: Contract.Pressable = ({ ref, isFinal = false, onPress, ...others }) => {
  const element = useRef<View>(null);
  const question = use(QuestionContext);
  const isFree = use(FreeContext);
  const control = useRef<Control>({ element: null, isFinal });
  const label = others.accessibilityLabel ?? others['aria-label'] ?? '';
  const [isEarly, setIsEarly] = useState(false);

  function showEarly() {
    const wait = waitOf(control.current);
    setIsEarly(wait > 0);
    if (wait > 0) setTimeout(showEarly, wait);
  }

  function look() {
    control.current.element = element.current;
    if (isFinal) control.current.showEarly = showEarly;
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

  const style = isEarly ? dim(others.style) : others.style;
  return <SystemPressable {...others} ref={element} style={style} onPress={onPress && press} />;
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
