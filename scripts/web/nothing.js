/**
 * An empty module, whose default import is `undefined`.
 */
export default undefined;
