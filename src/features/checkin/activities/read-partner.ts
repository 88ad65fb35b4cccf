/*
 * Turns unchecked data into a partner that the activities screen can draw. Each value is narrowed
 * on its own, and a missing optional text does not matter. A product without an id or name is left
 * out, whereas a partner without one is refused as a whole.
 */
import { isTranslation, type ServerText } from '@/components/texts';
import { fieldsOf, filledTextOf } from '@/shell/helpers';

export interface WalkInProduct {
  id: string;
  name: string;
  enabled: boolean;
  restriction?: ServerText | string;
  group?: { icon?: string; title?: ServerText | string };
}

/**
 * Ids may come as numbers: 42 becomes "42".
 */
const idOf = (value: unknown) => (typeof value === 'number' ? String(value) : filledTextOf(value));

/**
 * The order matters: a translation is kept whole, an object with a filled value is cut down to
 * that value, and the rest is read as plain text.
 */
function serverTextOf(text: unknown): ServerText | string | undefined {
  if (isTranslation(text)) return text;
  const value = filledTextOf(fieldsOf(text).value);
  return value ? { value } : filledTextOf(text);
}

/**
 * Returns a list of one or none, so that flatMap drops unreadable products.
 */
function readProduct(data: unknown): WalkInProduct[] {
  const fields = fieldsOf(data);
  const id = idOf(fields.id);
  const name = filledTextOf(fields.name);
  if (!id || !name) return [];
  const { icon, title } = fieldsOf(fields.restrictionGroup);
  const group = fields.restrictionGroup
    ? { icon: filledTextOf(icon), title: serverTextOf(title) }
    : undefined;
  // A product counts as enabled unless the field is exactly false, so a missing field leaves it
  // enabled.
  return [
    {
      id,
      name,
      enabled: fields.enabled !== false,
      restriction: serverTextOf(fields.restriction),
      group,
    },
  ];
}

/** Reads a partner from the data of a notification or link; undefined when something is missing. */
export function readPartner(data: unknown) {
  const fields = fieldsOf(data);
  const { title, products } = fieldsOf(fields.walkInProducts);
  const id = idOf(fields.id);
  const name = filledTextOf(fields.name);
  if (!id || !name || !Array.isArray(products)) return undefined;
  return {
    id,
    name,
    logo: filledTextOf(fields.logo),
    address: filledTextOf(fields.address),
    title: filledTextOf(title),
    products: products.flatMap(readProduct),
  };
}
