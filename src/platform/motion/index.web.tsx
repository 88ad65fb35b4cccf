import { View } from 'react-native';
import { addPageStyle } from '../page-style';
import type { Motions } from './types';

export type * from './types';

const css = `
@keyframes pulse { 50% { opacity: .55 } }
@keyframes spin { to { transform: rotate(1turn) } }
@keyframes sweep { from { transform: translateX(-100%) } to { transform: translateX(300%) } }
@media (prefers-reduced-motion: no-preference) {
  [data-motion=pulse] { animation: pulse 1.6s ease-in-out infinite }
  [data-motion=spin] { animation: spin .9s linear infinite }
  [data-motion=sweep] { animation: sweep 1.4s ease-in-out infinite }
}`;

let written = false;

function writeOnce() {
  if (written) return;
  written = true;
  addPageStyle(css);
}

/** Animations of the style sheet cost nothing on the script's thread. */
export const LoopingView: Motions['LoopingView'] = ({ motion, ...others }) => {
  writeOnce();
  const marked = { ...others, dataSet: { motion } };
  return <View {...marked} />;
};
