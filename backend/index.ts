export { listen } from './listen';
export { createBackend } from './server';
