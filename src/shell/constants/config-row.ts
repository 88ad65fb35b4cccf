type ConfigRecord = { readonly [member: string]: unknown };

export type ConfigValue = boolean | number | string | readonly string[] | ConfigRecord;

export interface ConfigRow<Value extends ConfigValue = ConfigValue> {
  /** The name under which the app's state and every feature read the value. */
  alias: Uncapitalize<string>;
  /** Holds until a fetched value arrives. */
  value: Value;
}

/** What a reader may rely on: a fetched record can lack members that the default has. */
export type Fetched<Value> = Value extends boolean
  ? boolean
  : Value extends readonly unknown[]
    ? readonly string[]
    : Value extends object
      ? ConfigRecord & Partial<Value>
      : Value;
