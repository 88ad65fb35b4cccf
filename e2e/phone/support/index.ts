export { renderScreen, signIn, startApp } from './app';
export { backend, phone } from './phone';
export { takeComplaints } from './watch';
