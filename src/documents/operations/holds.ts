const isNothing = (value: unknown) =>
  value === null || value === '' || value === 0 || (Array.isArray(value) && value.length === 0);

const isPlain = (value: unknown): value is string | number | boolean => typeof value !== 'object';

const isKept = (line: unknown) => (line as {operType?: string} | null)?.operType !== 'DELETE';

/**
 * Whether a record says all that is wanted of it. Servers write nothing as null, 0 or "", and some numbers as texts.
 * What is not set is not wanted; nor are deleted lines, nor how a line came in, nor that a new one had no id yet.
 */
export function holds(record: unknown, wanted: unknown): boolean {
  if (Array.isArray(wanted) && !wanted.every(isKept)) return holds(record, wanted.filter(isKept));
  if (wanted === undefined) return true;
  if (isNothing(wanted)) return record === undefined || isNothing(record);
  if (isPlain(wanted)) return isPlain(record) && String(record) === String(wanted);
  if (!record || isPlain(record)) return false;
  if (Array.isArray(wanted) && wanted.length !== (record as unknown[]).length) return false;
  const held = new Map<string, unknown>(Object.entries(record));
  return Object.entries(wanted as object).every(
    ([key, value]) => key === 'operType' || (key === 'id' && !value) || holds(held.get(key), value),
  );
}
