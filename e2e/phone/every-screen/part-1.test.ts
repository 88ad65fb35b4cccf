/*
 * Mounts the share of the screens that belongs to part 1.
 */
import { mountRows } from '../support/rows';

mountRows(1);
