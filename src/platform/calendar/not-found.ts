/*
 * Gives the calendars of all platforms the same error to throw.
 */
import { CodedError } from '../coded-error';

export const eventNotFound = () => new CodedError('eventNotFound', 'Event not found');
