export { TABS, useCover, usePrompt } from './use-prompt';
