import type { ModalBottomSheetProps } from '@/components/sheets';

/** Styles of the small title above a prompt's heading. */
export const sheetTitleStyles = (height: 'large' | 'xlarge') =>
  ({
    headerTitleContainerStyle: { justifyContent: 'center', minHeight: height },
    headerTitleStyle: { fontSize: 'xsmall', color: 'deep', textAlign: 'center', numberOfLines: 2 },
  }) satisfies ModalBottomSheetProps;
