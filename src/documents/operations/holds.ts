const isNothing = (value: unknown) =>
  value === null || value === '' || value === 0 || (Array.isArray(value) && value.length === 0);

const isPlain = (value: unknown): value is string | number | boolean => typeof value !== 'object';

const isKept = (line: unknown) => (line as {operType?: string} | null)?.operType !== 'DELETE';

/**
 * Whether a record, read from the server, has the values that were sent. Servers write null, 0 or "" for no value, and
 * some numbers as texts. Values that weren't set, deleted lines, `operType` and missing ids of new lines don't count.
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
