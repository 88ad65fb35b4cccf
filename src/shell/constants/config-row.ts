type ConfigRecord = { readonly [member: string]: unknown };

export type ConfigValue = boolean | number | string | readonly string[] | ConfigRecord;

export interface ConfigRow<Value extends ConfigValue = ConfigValue> {
  /** The name under which the app's state and every feature read the value. */
  alias: Uncapitalize<string>;
  /** The value until the service has sent one. */
  value: Value;
}

/**
 * The type of a fetched value. Members of a record may be missing, although the built-in record has
 * them.
 */
export type Fetched<Value> = Value extends boolean
  ? boolean
  : Value extends readonly unknown[]
    ? readonly string[]
    : Value extends object
      ? ConfigRecord & Partial<Value>
      : Value;
