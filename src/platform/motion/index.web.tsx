import { View, type ViewProps } from 'react-native';
import { addPageStyle } from '../page-style';
import type { Motions } from './types';

export { FILLING_MS } from './filling-time';
export { FillingView } from './filling-view';
export type * from './types';

/** Browsers have no native driver, and React Native Web warns when it is asked for. */
export const nativeDriver: Motions['nativeDriver'] = false;

const css = `
@keyframes pulse { 50% { opacity: .55 } }
@keyframes fade { 50% { opacity: .32 } }
@keyframes spin { to { transform: rotate(1turn) } }
@keyframes sweep { from { transform: translateX(-100%) } to { transform: translateX(300%) } }
@keyframes arrive { from { transform: translateY(12px); opacity: 0 } }
@media (prefers-reduced-motion: no-preference) {
  [data-motion=pulse] { animation: pulse 1.6s ease-in-out infinite }
  [data-motion=fade] { animation: fade 1s linear infinite }
  [data-motion=spin] { animation: spin .9s linear infinite }
  [data-motion=sweep] { animation: sweep 1.4s ease-in-out infinite }
  [data-motion=arrive] { animation: arrive .2s ease-out }
  [data-motion=slide] { transition: transform .16s ease-out }
}`;

let written = false;

function writeOnce() {
  if (written) return;
  written = true;
  addPageStyle(css);
}

/** Uses CSS animations, which cost no time on the script's thread. */
function draw(motion: string, props: ViewProps) {
  writeOnce();
  const marked = { ...props, dataSet: { motion } };
  return <View {...marked} />;
}

export const LoopingView: Motions['LoopingView'] = ({ motion, ...others }) => draw(motion, others);

export const ArrivingView: Motions['ArrivingView'] = (props) => draw('arrive', props);

export const SlidingView: Motions['SlidingView'] = ({ offset, style, ...others }) =>
  draw('slide', { ...others, style: [style, { transform: [{ translateX: offset }] }] });
