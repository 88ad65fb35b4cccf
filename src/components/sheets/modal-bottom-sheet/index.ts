import { ListItem } from './list-item';
import { ModalBottomSheet as Sheet } from './modal-bottom-sheet';

export type { ModalBottomSheetProps } from './modal-bottom-sheet';
export { getHeight, type SheetSize } from './sizes';

/** A panel of a fixed height over the whole app; its caller decides when it is there. */
export const ModalBottomSheet = Object.assign(Sheet, { ListItem });
