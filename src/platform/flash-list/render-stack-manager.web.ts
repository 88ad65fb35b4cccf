import { RenderStackManager as Bare } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';
import { focusedRow, rowsOf } from './rows.web';

type Stack = ReturnType<Bare['getRenderStack']>;

/** A type that no item has. Rows are reused only for items of the same type. */
const HELD = 'has the focus';

function heldIn(stack: Stack) {
  const rows = rowsOf.get(stack);
  const focused = rows && focusedRow(rows);
  if (focused === undefined) return undefined;
  return [...stack.values()].find(({ index }) => index === focused);
}

/**
 * The list reuses a row that has left the screen for another item. A row with the focus in it is
 * kept for its item, or the focused button would turn into another one.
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
