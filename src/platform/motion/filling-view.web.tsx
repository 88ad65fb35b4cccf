/*
 * Fills a view with a CSS animation that stops in place while paused. The style is added to the
 * page at the first render.
 */
import { View } from 'react-native';
import { addPageStyle } from '../page-style';
import { FILLING_MS } from './filling-time';
import type { FillingViewComponent } from './types';

/**
 * Without a `to` frame the view grows to its normal scale. Under reduced motion no rule applies,
 * so it is full at once.
 */
const css = `
@keyframes fill { from { transform: scaleX(0) } }
@media (prefers-reduced-motion: no-preference) {
  [data-motion=fill] { animation: fill ${FILLING_MS}ms linear; transform-origin: 0 50% }
  [data-paused=true] { animation-play-state: paused }
}`;

let written = false;

function writeStyleOnce() {
  if (!written) addPageStyle(css);
  written = true;
}

export const FillingView: FillingViewComponent = ({ paused, ...others }) => {
  writeStyleOnce();
  const marked = { ...others, dataSet: { motion: 'fill', paused: String(paused) } };
  return <View {...marked} />;
};
