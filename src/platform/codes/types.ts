interface CodeProps {
  /** Nothing is drawn for an empty text, or one that the code can't hold. */
  value: string;
  testID?: string;
}

export interface BarcodeDrawingProps extends CodeProps {
  height: number;
  /** The width of the thinnest bar. A code that is wider than its parent gets thinner bars. */
  moduleWidth: number;
}

export interface QrDrawingProps extends CodeProps {
  /** The length of a side, with the white border. */
  size: number;
  quietZone: number;
}
