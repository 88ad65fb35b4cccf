export { listen } from './listen';
export { type Backend, type BackendOptions, createBackend } from './server';
