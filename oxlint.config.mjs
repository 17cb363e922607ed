/** The house: a room imports only from its own floor and those below. `import type` may look up. */
const floors = [
  ['core', 'i18n'],
  ['ui', 'icons'],
  ['forms', 'modules'],
  ['documents'],
  [
    'orders',
    'production',
    'output',
    'delivery',
    'installation',
    'customers',
    'warehouse',
    'purchasing',
    'finance',
    'charts',
    'reports',
  ],
  ['home'],
  ['app'],
];

const ways = (room) => [`@/${room}/**`, `../${room}/**`, `../../${room}/**`, `../../../${room}/**`];

const floorRules = floors.slice(0, -1).map((rooms, floor) => ({
  files: rooms.map((room) => `src/${room}/**`),
  rules: {
    'typescript/no-restricted-imports': [
      'error',
      {
        patterns: [
          {
            group: floors.slice(floor + 1).flatMap((above) => above.flatMap(ways)),
            message: `${rooms[0]}/ and its neighbours stand on floor ${floor}: import from there or below.`,
            allowTypeImports: true,
          },
          {group: ['**/sample-server/**'], message: 'The sample server is a tool beside the app.'},
        ],
      },
    ],
  },
}));

export default {
  plugins: ['typescript', 'react', 'import', 'unicorn', 'oxc', 'promise'],
  categories: {correctness: 'error'},
  ignorePatterns: ['node_modules/**', 'dist/**', 'android/**', 'ios/**', '.expo/**', '.cache/**'],
  rules: {
    eqeqeq: 'error',
    'import/no-cycle': ['error', {ignoreTypes: true}],
    'react/rules-of-hooks': 'error',
    'react/exhaustive-deps': 'error',
    'unicorn/no-thenable': 'off', // `then` tells runWithOverlay what comes next
    'typescript/consistent-type-imports': 'error',
    'typescript/no-explicit-any': 'error',
    'typescript/no-floating-promises': 'error',
    'typescript/no-misused-promises': 'error',
  },
  overrides: floorRules,
};
