const namespaces = ['screens', 'components', 'business', 'common', 'system', 'legal'];

type Table = Record<string, string>;

function readParts(language: string, namespace: string) {
  const [dictionary] = Object.values(
    jest.requireActual<Record<string, Table | (() => Table)[]>>(`./${language}/${namespace}`),
  );
  return Array.isArray(dictionary) ? dictionary.map((part) => part()) : [dictionary ?? {}];
}
const readTable = (language: string, namespace: string): Table =>
  Object.assign({}, ...readParts(language, namespace));

const placeholdersOf = (text = '') => [...new Set(text.match(/\{\{.*?\}\}/g))].toSorted();

test.each(namespaces)('%s: both languages have the same texts with the same placeholders', (namespace) => {
  const chinese = readTable('zh-CN', namespace);
  const english = readTable('en-US', namespace);
  const placeholders = (table: Record<string, string>) =>
    Object.fromEntries(Object.entries(table).map(([key, text]) => [key, placeholdersOf(text)]));
  expect(placeholders(chinese)).toEqual(placeholders(english));
});

test.each(namespaces)('%s: no text stands where a group of texts begins', (namespace) => {
  const keys = Object.keys(readTable('en-US', namespace));
  const groups = new Set(
    keys.flatMap((key) => key.split('.').map((_, end, parts) => parts.slice(0, end).join('.'))),
  );
  expect(keys.filter((key) => groups.has(key))).toEqual([]);
});

test.each(namespaces)('%s: no text stands in two files', (namespace) => {
  const keys = readParts('en-US', namespace).flatMap((part) => Object.keys(part));
  expect(keys.filter((key, place) => keys.indexOf(key) !== place)).toEqual([]);
});
