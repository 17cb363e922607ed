/** Records may hold a number, or null, where a field expects a text. */
export function toText(value: unknown) {
  return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}
