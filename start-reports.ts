import { startErrorReporting } from '@/shell/reporting';

// The entry loads this before all else, so that a module that throws as it loads is reported too.
startErrorReporting();
