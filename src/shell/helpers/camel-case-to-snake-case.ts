/** The name of a screen in events: "FindAPlan" becomes "find_a_plan". */
export const camelCaseToSnakeCase = (text: string): string =>
  text
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase();
