/*
 * Starts error reporting as soon as it is imported, and exports nothing.
 */
import { startErrorReporting } from '@/shell/reporting';

startErrorReporting();
