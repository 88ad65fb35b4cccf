import type { Paint } from '.';

/** A colour in hexadecimal at an opacity from 0 to 1. */
export function hexToRgb<Given extends string>(color: Given, opacity: number): Given | Paint {
  const digits = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(color)?.slice(1) ?? [];
  if (digits.length === 0) return color;
  return `rgba(${digits.map((pair) => Number.parseInt(pair, 16)).join(',')},${opacity})`;
}
