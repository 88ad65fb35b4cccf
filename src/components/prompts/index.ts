export { noteAsked, wasAsked } from './asked';
export { screensMove } from './turns';
export { TABS, useCover, usePrompt } from './use-prompt';
