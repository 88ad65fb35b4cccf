interface CodeProps {
  /** A text that the code cannot hold, the empty one included, draws nothing. */
  value: string;
  testID?: string;
}

export interface BarcodeDrawingProps extends CodeProps {
  height: number;
  /** Of the thinnest bar. A code that would be wider than its parent gets thinner ones. */
  moduleWidth: number;
}

export interface QrDrawingProps extends CodeProps {
  /** The side, quiet zone included. */
  size: number;
  quietZone: number;
}
