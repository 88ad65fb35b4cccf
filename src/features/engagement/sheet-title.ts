import type { ModalBottomSheetProps } from '@/components/sheets';

/** The quiet line over a prompt's own heading. */
export const sheetTitleStyles = (height: 'large' | 'xlarge') =>
  ({
    headerTitleContainerStyle: { justifyContent: 'center', minHeight: height },
    headerTitleStyle: { fontSize: 'xsmall', color: 'deep', textAlign: 'center', numberOfLines: 2 },
  }) satisfies ModalBottomSheetProps;
