/** Only the encoder: the package's main entry also draws, and contains all kinds of barcodes. */
declare module 'jsbarcode/bin/barcodes/CODE128/CODE128_AUTO' {
  export default class Code128 {
    constructor(text: string, options: object);
    valid(): boolean;
    /** `data` holds a "1" or a "0" for each module. */
    encode(): { data: string };
  }
}
