import { RenderStackManager as Bare } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';
import { focusedRow, rowsOf } from './rows.web';

type Stack = ReturnType<Bare['getRenderStack']>;

/** Rows are handed on among items of one type, and this is a type that no other item has. */
const HELD = 'has the focus';

function heldIn(stack: Stack) {
  const rows = rowsOf.get(stack);
  const focused = rows && focusedRow(rows);
  if (focused === undefined) return undefined;
  return [...stack.values()].find(({ index }) => index === focused);
}

/**
 * A row out of sight is given the next item that comes into it. With the focus in it, a button would
 * turn into another one under the member's hands; so that row is kept for its item.
 */
export class RenderStackManager extends Bare {
  override sync(...[idOf, typeOf, ...others]: Parameters<Bare['sync']>) {
    const held = heldIn(this.getRenderStack());
    if (!held) return super.sync(idOf, typeOf, ...others);
    const id = held.stableId;
    held.itemType = HELD;
    super.sync(idOf, (index) => (idOf(index) === id ? HELD : typeOf(index)), ...others);
  }
}
