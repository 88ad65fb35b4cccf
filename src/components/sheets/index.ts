export { BottomSheetHost } from '@/platform/bottom-sheet';
export {
  DynamicBottomSheetModal,
  type DynamicBottomSheetModalHandle,
} from './dynamic-bottom-sheet-modal';
export {
  GlobalBottomSheet,
  type GlobalBottomSheetHandle,
  type GlobalBottomSheetProps,
} from './global-bottom-sheet';
export {
  getHeight,
  ModalBottomSheet,
  type ModalBottomSheetProps,
  type SheetSize,
} from './modal-bottom-sheet';
export { ReviewSheetLayout } from './review-sheet-layout';
export { StyledBottomSheetModal } from './styled-bottom-sheet-modal';
