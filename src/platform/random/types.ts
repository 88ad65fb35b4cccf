/** A random UUID from the system's secure source. */
export type RandomUuid = () => string;
