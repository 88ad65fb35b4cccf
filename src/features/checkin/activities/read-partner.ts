import { isTranslation, type ServerText } from '@/components/texts';
import { fieldsOf } from '@/shell/helpers';

export interface WalkInProduct {
  id: string;
  name: string;
  enabled: boolean;
  restriction?: ServerText | string;
  group?: { icon?: string; title?: ServerText | string };
}

const textOf = (value: unknown) => (typeof value === 'string' && value ? value : undefined);
const idOf = (value: unknown) => (typeof value === 'number' ? String(value) : textOf(value));

function serverTextOf(text: unknown): ServerText | string | undefined {
  if (isTranslation(text)) return text;
  const value = textOf(fieldsOf(text).value);
  return value ? { value } : textOf(text);
}

function readProduct(data: unknown): WalkInProduct[] {
  const fields = fieldsOf(data);
  const id = idOf(fields.id);
  const name = textOf(fields.name);
  if (!id || !name) return [];
  const { icon, title } = fieldsOf(fields.restrictionGroup);
  const group = fields.restrictionGroup
    ? { icon: textOf(icon), title: serverTextOf(title) }
    : undefined;
  return [
    {
      id,
      name,
      enabled: fields.enabled === true,
      restriction: serverTextOf(fields.restriction),
      group,
    },
  ];
}

/** A partner as a notification or a link describes it; nothing when that is incomplete. */
export function readPartner(data: unknown) {
  const fields = fieldsOf(data);
  const { title, products } = fieldsOf(fields.walkInProducts);
  const id = idOf(fields.id);
  const name = textOf(fields.name);
  if (!id || !name || !Array.isArray(products)) return undefined;
  return {
    id,
    name,
    logo: textOf(fields.logo),
    address: textOf(fields.address),
    title: textOf(title),
    products: products.flatMap(readProduct),
  };
}
