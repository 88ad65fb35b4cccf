export { BottomSheetHost } from '@/platform/bottom-sheet';
export {
  DynamicBottomSheetModal,
  type DynamicBottomSheetModalHandle,
} from './dynamic-bottom-sheet-modal';
export {
  getHeight,
  ModalBottomSheet,
  type ModalBottomSheetProps,
  type SheetSize,
} from './modal-bottom-sheet';
export { ReviewSheetLayout } from './review-sheet-layout';
export { StyledBottomSheetModal } from './styled-bottom-sheet-modal';
